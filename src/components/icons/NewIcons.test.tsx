/*
 * Checks the frame, drawing surface, dot and colours of icons from two modules by reading the
 * rendered JSON tree. drawn() gives the tree of one icon; the size test looks at its outer box and
 * direct children, while paints() walks the whole tree for colours. Icons in the table are called
 * while the module loads, outside a React render, so a hook inside one of them would throw.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import * as New from './NewIcons';
import * as Register from './RegisterIcons';

type Brush = { payload?: number };
type Drawn = {
  props: { style?: ViewStyle; propList?: string[]; fill?: Brush; stroke?: Brush };
  children: Drawn[] | null;
};

/**
 * The cast names just the fields read below, so the compiler won't notice if the rendered shape
 * changes.
 */
const drawn = (icon: ReactElement) => render(icon).toJSON() as unknown as Drawn;

/** The colours that the parts of a drawing set for themselves, in their order. */
function paints({ props, children }: Drawn): string[] {
  // Fill comes before stroke for each element. An opaque payload 0xff123456 prints as ff123456,
  // and slice(2) drops the two alpha digits to leave #123456. A brush without a payload, such as
  // the fill 'none', is left out.
  const own = (['fill', 'stroke'] as const)
    .filter((name) => props.propList?.includes(name))
    .map((name) => props[name]?.payload)
    .filter((argb) => argb !== undefined)
    .map((argb) => `#${argb.toString(16).slice(2)}`);
  return [...own, ...(children ?? []).flatMap(paints)];
}

const withDot = { indicator: true };

// Icons are called as plain functions here, as some screens do.
test.each([
  { name: 'the wordmark', icon: New.NewIconAppLogo({ size: 36 }), frame: [250, 36] },
  { name: 'the boost button', icon: New.NewIconHeaderBoost({}), frame: [28, 28] },
  {
    name: 'the golden heart',
    icon: New.NewIconGoldenHeart({ size: 44 }),
    frame: [44, 38],
    surface: [44, 44],
  },
  {
    name: 'a badge',
    icon: New.NewIconBadgePhone({ size: 22 }),
    frame: [22, 19],
    surface: [22, 22],
  },
  {
    name: 'a page where something waits',
    icon: New.NewIconSwipePage(withDot),
    frame: [24, 24],
    dot: ['#FFB140', 11],
  },
  {
    name: 'another page',
    icon: New.NewIconHomePage({ ...withDot, size: 48 }),
    frame: [48, 48],
    dot: ['#FFF1F6', 22],
  },
  {
    name: 'a registration icon, which never has a dot',
    icon: Register.RegisterIconLock({ ...withDot, size: 20 }),
    frame: [20, 20],
  },
])('$name has its size and dot', ({ icon, frame, surface = frame, dot }) => {
  const box = drawn(icon);
  // The order is box, drawing surface, then the dot if there is one.
  const measured = [box, ...(box.children ?? [])].map((part) =>
    StyleSheet.flatten(part.props.style),
  );
  expect(measured.slice(0, 2).map((style) => [style?.width, style?.height])).toEqual([
    frame,
    surface,
  ]);
  // An empty list is expected where a row names no dot, so a dot that shows up uninvited fails
  // too.
  expect(measured.slice(2).map((style) => [style?.backgroundColor, style?.width])).toEqual(
    dot ? [dot] : [],
  );
});

test('each icon has its own rule for colours', () => {
  const color = '#123456';
  const paintsOf = (icon: ReactElement) => paints(drawn(icon));
  expect(paintsOf(New.NewIconHomePage({ color }))).toEqual([color, color]);
  expect(paintsOf(New.NewIconProfileStar({ color, active: true }))).toEqual(['#ff427a']);
  expect(paintsOf(New.NewIconProfileSuperLike({ color, active: true }))).toEqual(['#ffffff']);
  expect(paintsOf(New.NewIconChatSend({ color }))).toEqual(['#ff427a', '#ffffff']);
  expect(paintsOf(New.NewIconWinksPage({ active: true })).at(-1)).toBe('#ffffff');
  // The outlined heart turns into a filled one of the same colour.
  expect(paintsOf(New.NewIconFeedLike({ color }))).toEqual([color]);
  expect(paintsOf(New.NewIconFeedLike({ color, active: true }))).toEqual([color, color]);
});
