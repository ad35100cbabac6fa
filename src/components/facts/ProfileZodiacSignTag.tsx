import { ZodiacSignIcons } from './ZodiacSignIcons';

type Props = {
  /** The sign's name as it is shown, an underscore and the sign's key: "Löwe_leo". */
  value: string;
};

/** The drawing beside a member's zodiac sign. */
export function ProfileZodiacSignTag({ value }: Props) {
  const [, sign = 'generic'] = value.split('_');
  return ZodiacSignIcons[sign] ?? null;
}
