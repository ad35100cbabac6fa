/*
 * Gives the browser the same drawing components as the phone's `svg`. The shapes are plain tag
 * names typed as the phone's components, so callers are checked alike on both; the import is of
 * types only and brings no phone code along.
 */
import { type ComponentProps, createElement } from 'react';
import { StyleSheet } from 'react-native';
import type * as phone from './svg';

/** Browsers draw these by themselves: the tag's name is all that React needs. */
const tag = <Element>(name: string) => name as unknown as Element;

export const Circle = tag<typeof phone.Circle>('circle');
export const Defs = tag<typeof phone.Defs>('defs');
export const Ellipse = tag<typeof phone.Ellipse>('ellipse');
export const G = tag<typeof phone.G>('g');
export const LinearGradient = tag<typeof phone.LinearGradient>('linearGradient');
export const Path = tag<typeof phone.Path>('path');
export const RadialGradient = tag<typeof phone.RadialGradient>('radialGradient');
export const Rect = tag<typeof phone.Rect>('rect');
export const Stop = tag<typeof phone.Stop>('stop');

/**
 * The outer element needs more than a name: React Native allows nested lists of styles, while the
 * browser's `style` has to be one object.
 */
export const Svg = ({ style, ...rest }: ComponentProps<typeof phone.Svg>) =>
  createElement('svg', { ...rest, style: StyleSheet.flatten(style) } as object);
