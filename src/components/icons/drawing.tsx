import { createElement, Fragment, type ReactElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Path, Svg } from '@/platform/svg';
import { IconComp } from './IconComp';

/** What a screen may say about an icon. */
export type IconProps = {
  size?: number;
  color?: string;
  active?: boolean;
  indicator?: boolean;
};

type Ratio = readonly [width: number, height: number];

/** What is fixed about an icon; everything left out is as it is for most icons. */
export type IconLook = {
  /** Default size, 24. */
  size?: number;
  /** Width and height of the drawing box in drawing units, 24 × 24. */
  box?: Ratio;
  /** Default colour. */
  color?: string;
  /** Replaces every colour while `active` is true. */
  activeColor?: string;
  /** Replaces every colour while `active` is false; an absent `active` keeps the colour. */
  inactiveColor?: string;
  /** The dot's colour, where it isn't the frame's own. */
  indicatorColor?: string;
  /** The frame's width and height as multiples of the size, 1 × 1. */
  frame?: Ratio;
  /** The drawing surface's width and height as multiples of the size; the frame's by default. */
  surface?: Ratio;
};

/** The dot of the icons that name one of their own. */
export const ORANGE_DOT: IconLook = { indicatorColor: '#FFB140' };

export type Paint = { color: string; active: boolean };

/**
 * Makes an icon from its look and its drawing. The result holds no hooks, so that it can be called
 * as a plain function as well as mounted.
 */
export function drawIcon<Own = unknown>(
  look: IconLook,
  draw: (paint: Paint, own: Partial<Own>) => ReactNode,
): (props: IconProps & Partial<Own>) => ReactElement {
  const [boxWidth, boxHeight] = look.box ?? [24, 24];
  const [frameWidth, frameHeight] = look.frame ?? [1, 1];
  const [surfaceWidth, surfaceHeight] = look.surface ?? [frameWidth, frameHeight];

  return (props) => {
    const { size = look.size ?? 24, active, indicator } = props;
    const color =
      (active === true && look.activeColor) ||
      (active === false && look.inactiveColor) ||
      props.color ||
      look.color ||
      Colors.IconBlack;
    return (
      <IconComp
        size={size * frameWidth}
        sizeHeight={frameHeight === frameWidth ? undefined : size * frameHeight}
        indicator={indicator}
        indicatorColor={look.indicatorColor}
      >
        <Svg
          width={size * surfaceWidth}
          height={size * surfaceHeight}
          viewBox={`0 0 ${boxWidth} ${boxHeight}`}
          fill="none"
          style={styles.surface}
        >
          {draw({ color, active: active === true }, props)}
        </Svg>
      </IconComp>
    );
  };
}

/**
 * A drawing of one filled shape, in the icon's colour or one of its own; where its outlines
 * overlap, they cut holes.
 */
export function filled(path: string, fixedColor?: string) {
  return ({ color }: Paint) => <Path d={path} fill={fixedColor ?? color} fillRule="evenodd" />;
}

/** A drawing of one line. Its ends and joins are round, only its ends are, or neither. */
export function stroked(path: string, width = 1.5, rounded: 'all' | 'ends' | 'none' = 'all') {
  return ({ color }: Paint) => (
    <Path
      d={path}
      stroke={color}
      strokeWidth={width}
      strokeLinecap={rounded === 'none' ? undefined : 'round'}
      strokeLinejoin={rounded === 'all' ? 'round' : undefined}
    />
  );
}

/** A drawing made of several, each laid over the ones before it. */
export function layered(...drawings: readonly ((paint: Paint) => ReactNode)[]) {
  return (paint: Paint) => createElement(Fragment, null, ...drawings.map((draw) => draw(paint)));
}

let gradientsDrawn = 0;

/**
 * A gradient's id, and the paint that refers to it. Ids are global in a browser page and the first
 * gradient of an id serves all its users, but paints nothing while its screen is hidden. So every
 * drawing's gradient has an id of its own.
 */
export function gradient(iconName: string, ...colors: readonly string[]) {
  gradientsDrawn += 1;
  const id = [iconName, ...colors, gradientsDrawn].join('-').replace(/[^\w-]/g, '');
  return { id, paint: `url(#${id})` };
}

const styles = StyleSheet.create({
  // Browsers would press a surface that is higher than its frame into the frame.
  surface: { flexShrink: 0 },
});
