/*
 * Renders single icons and checks what ends up in the drawn tree: the colour each part takes, and
 * the size of the frame and its dot. The colour tests go through parts(), which reads the props of
 * the rendered svg elements, and fill(), which keeps the first Path alone, so they depend on the
 * order in which an icon draws its paths. The size test reads the JSON tree instead, where styles
 * have to be flattened before a width can be read.
 */
import { render } from '@testing-library/react-native';
import type { ComponentType, ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { Circle, Path, Stop } from 'react-native-svg';
import { Colors } from '@/components/user-interface/Colors';
import { IconComp } from './IconComp';
import * as Icons from './Icons';

/**
 * UNSAFE_getAllByType throws when nothing matches, so an icon that stops drawing a part fails here
 * instead of giving an empty list.
 */
const parts = <Props,>(icon: ReactElement, type: ComponentType<Props>) =>
  render(icon)
    .UNSAFE_getAllByType(type)
    .map(({ props }) => props);
const fill = (icon: ReactElement) => parts(icon, Path)[0]?.fill;

const color = '#123456';
const FADED = 'rgba(227,227,227,0.43)';

test('an active icon shows its second look, whatever colour the screen gives', () => {
  expect(fill(<Icons.IconStar color={color} />)).toBe(color);
  expect(fill(<Icons.IconStar color={color} active />)).toBe(Colors.BrandColor);
  expect(fill(<Icons.IconHeart color={color} />)).toBe('none');
  expect(fill(<Icons.IconHeart color={color} active />)).toBe(Colors.BrandPink);
  expect(fill(<Icons.IconClose color={color} active />)).toBe(color);
});

test('a mark fades only when it is said to be unconfirmed', () => {
  expect(fill(<Icons.IconInstagram color={color} active={false} />)).toBe(FADED);
  expect(fill(<Icons.IconInstagram color={color} active />)).toBe(color);
  // With active left out the mark keeps its own colour, so undefined must not be handled like
  // false.
  expect(fill(<Icons.IconInstagram />)).toBe('#DA4A87');
  expect(parts(<Icons.IconFacebook active={false} />, Path).map((part) => part.fill)).toEqual([
    FADED,
    '#fff',
  ]);
});

test('a colour reaches only the parts that are meant to take it', () => {
  const stops = parts(<Icons.IconSwipeUndo color={color} />, Stop).map((stop) => stop.stopColor);
  expect(stops).toEqual([color, '#FFCA40', '#FFDA7B']);
  const dot = parts(<Icons.IconActivity status="something new" />, Circle)[1];
  expect(dot?.fill).toBe(Colors.LightIconGrey);
});

test.each([
  ['a frame without a height', <IconComp key="1" sizeHeight={0} indicator />, [24, 24], 11],
  [
    'the wide boost ring',
    Icons.IconSwipeBoostFinishedCelebrate({ size: 101, indicator: true }),
    [169, 101],
    (11 * 169) / 24,
  ],
  ['the empty inbox', Icons.IconEmptMessageList({ indicator: true }), [215, 100], (11 * 215) / 24],
])('%s has its box, and a dot measured by its width', (_, icon, box, dot) => {
  const frame = render(icon).toJSON();
  if (!frame || Array.isArray(frame)) throw new Error('An icon draws one frame.');
  const { width, height } = StyleSheet.flatten(frame.props.style);
  expect([width, height]).toEqual([box[0], expect.closeTo(box[1] ?? 0)]);
  const last = frame.children?.at(-1);
  if (!last || typeof last === 'string') throw new Error('The dot lies over the drawing.');
  expect(StyleSheet.flatten(last.props.style).width).toBeCloseTo(dot);
});
