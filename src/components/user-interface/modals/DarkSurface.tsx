import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeArea } from '@/store/useSafeArea';
import { BlurredView } from './BlurredView';

type Props = {
  children: ReactNode;
  /** Room above and below the content, besides what the system takes. */
  margin?: number;
  /** The content stands at the bottom instead of in the middle. */
  atBottom?: boolean;
};

/** The dark surface over the whole window that a modal's content stands on. */
export function DarkSurface({ children, margin = 0, atBottom = false }: Props) {
  const { top, bottom } = useSafeArea();
  return (
    <BlurredView
      blurType="dark"
      style={[
        styles.surface,
        atBottom && styles.bottom,
        { paddingTop: top + margin, paddingBottom: bottom + margin },
      ]}
    >
      {children}
    </BlurredView>
  );
}

const styles = StyleSheet.create({
  surface: {
    width: '100%',
    height: '100%',
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
  },
  bottom: { justifyContent: 'flex-end' },
});
