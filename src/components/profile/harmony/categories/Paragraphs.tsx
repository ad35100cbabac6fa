import type { ReactNode } from 'react';
import type { HarmonyParagraph } from '@/api/records';
import { ProfileHarmonyDetailParagraph } from './ProfileHarmonyDetailParagraph';

type Props = {
  paragraphs?: HarmonyParagraph[] | null;
  iconOf?: (key: string) => ReactNode;
};

/** What the server has to say about one side, in its order. */
export const Paragraphs = ({ paragraphs, iconOf }: Props) =>
  paragraphs?.map(({ key, title, content }, index) => (
    <ProfileHarmonyDetailParagraph
      key={key}
      title={title}
      content={content ?? ''}
      icon={iconOf && (iconOf(key) ?? null)}
      isLast={index === paragraphs.length - 1}
    />
  ));
