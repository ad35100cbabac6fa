import { createElement, type ReactElement } from 'react';
import type { IconProps } from '@/components/icons/drawing';
import { FactIcon } from './FactIcon';

/** A drawing as the tables hold it; `cloneElement(icon, { size })` draws it sharp in another size. */
export type FactDrawing = ReactElement<IconProps & { lines?: string }>;

export type FactTable<Entry, Known extends string = never> = Readonly<
  Record<string, Entry | undefined> & Record<Known, Entry>
>;

/** Keys come from servers and other members' apps. The table has no others than its own. */
export function factTable<Entry, Known extends string>(
  entries: Record<Known, Entry>,
): FactTable<Entry, Known> {
  return Object.assign(Object.create(null), entries);
}

export function drawnTable<Known extends string>(
  drawings: Record<Known, string>,
  look: IconProps = {},
): FactTable<FactDrawing, Known> {
  const icons = Object.entries<string>(drawings).map(([key, lines]) => [
    key,
    createElement(FactIcon, { lines, ...look }),
  ]);
  return factTable(Object.fromEntries(icons) as Record<Known, FactDrawing>);
}
