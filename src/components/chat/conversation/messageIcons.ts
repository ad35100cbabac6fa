/*
 * Draws two 16 by 16 line icons that share one color and a stroke width of 1.25.
 */
import { drawIcon, layered, stroked } from '@/components/icons/drawing';
import { Colors } from '@/components/user-interface/Colors';

/** A clock: the message waits for the server. */
export const WaitingToSendIcon = drawIcon(
  { size: 16, box: [16, 16], color: Colors.VVText3 },
  layered(
    stroked('M8 1.75a6.25 6.25 0 1 1 0 12.5a6.25 6.25 0 1 1 0-12.5', 1.25),
    stroked('M8 4.5V8l2.25 1.5', 1.25),
  ),
);

/**
 * One path draws the lid, its handle, the tapering can and two bars, all mirrored around x = 8.
 */
export const TrashCanIcon = drawIcon(
  { size: 16, box: [16, 16], color: Colors.VVText3 },
  stroked(
    'M2.5 4.25h11M6 4.25V2.5h4v1.75M3.75 4.25l.6 8.4a1 1 0 0 0 1 .95h5.3a1 1 0 0 0 1-.95l.6-8.4M6.6 6.9v4M9.4 6.9v4',
    1.25,
  ),
);
