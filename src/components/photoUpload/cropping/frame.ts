import { clamp } from '@/components/user-interface/clamp';
import type { Frame, Size } from '@/platform/device/photoPicker';

export const corners = ['topLeft', 'topRight', 'bottomLeft', 'bottomRight'] as const;
export type Corner = (typeof corners)[number];
type Way = { x: number; y: number };

/** The largest frame of this shape (width by height) in the middle of the photo; without one all of it. */
export function firstFrame(photo: Size, shape = photo.width / photo.height): Frame {
  const width = Math.min(photo.width, photo.height * shape);
  const height = width / shape;
  return { x: (photo.width - width) / 2, y: (photo.height - height) / 2, width, height };
}

export const moveFrame = (frame: Frame, way: Way, photo: Size): Frame => ({
  ...frame,
  x: clamp(frame.x + way.x, 0, photo.width - frame.width),
  y: clamp(frame.y + way.y, 0, photo.height - frame.height),
});

type Limits = { photo: Size; least: number; shape?: number };

/** Drags one corner while the opposite one stays; a frame with a shape keeps it. */
export function dragCorner(
  frame: Frame,
  corner: Corner,
  way: Way,
  { photo, least, shape }: Limits,
): Frame {
  const isLeft = corner.endsWith('Left');
  const isTop = corner.startsWith('top');
  const stillX = isLeft ? frame.x + frame.width : frame.x;
  const stillY = isTop ? frame.y + frame.height : frame.y;
  const mostWidth = isLeft ? stillX : photo.width - stillX;
  const mostHeight = isTop ? stillY : photo.height - stillY;

  let width = frame.width + (isLeft ? -way.x : way.x);
  let height = frame.height + (isTop ? -way.y : way.y);
  if (shape === undefined) {
    width = clamp(width, Math.min(least, mostWidth), mostWidth);
    height = clamp(height, Math.min(least, mostHeight), mostHeight);
  } else {
    // The finger leads along the diagonal.
    const most = Math.min(mostWidth, mostHeight * shape);
    width = clamp((width + height * shape) / 2, Math.min(least, most), most);
    height = width / shape;
  }
  return {
    x: isLeft ? stillX - width : stillX,
    y: isTop ? stillY - height : stillY,
    width,
    height,
  };
}
