import { VVStyle } from '@/components/user-interface/VVStyle';

/** Every slide is laid out in this size, whatever the phone's is. */
export const canvasSize = { width: 1080, height: 1920 };

/** Titles are darker than what is read below them. */
export const slideFont = VVStyle.fontSetter('600', 'Montserrat');

export type Size = { width: number; height: number };

/** How much a content has to be scaled to fit an area whole. */
export const fitting = (content: Size, area: Size) =>
  Math.min(area.width / content.width, area.height / content.height);
