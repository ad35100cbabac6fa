/*
 * Lets the member choose a part of a photo by moving a frame or dragging its corners. The frame is
 * kept in photo pixels and turned into screen sizes only for drawing, with a scale that follows
 * from the room measured on layout. A drag goes the other way: the finger's way is divided by the
 * scale, `moveFrame` or `dragCorner` works out a frame within the photo, and the new state draws
 * it again. The buttons answer through `onChoose`, with the frame or with null.
 */
import { Image } from 'expo-image';
import { useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import type { Frame, PhotoCut, Size } from '@/platform/device/photoPicker';
import { useSafeArea } from '@/store/useSafeArea';
import { type Corner, corners, dragCorner, firstFrame, moveFrame } from './frame';

type Photo = Size & { uri: string };
type Props = { photo: Photo; cut: PhotoCut; onChoose: (frame: Frame | null) => void };
/**
 * How far the finger has gone since it came down, already in photo pixels.
 */
type Way = { x: number; y: number };

/** Follows a finger from where the frame was when it came down; `scale` is a photo pixel on the screen. */
function useDrag(frame: Frame, scale: number, change: (start: Frame, way: Way) => void) {
  // The gesture is built once, although each change of the frame renders the page again in the
  // middle of a drag. Its callbacks read this ref, as they would otherwise keep the values of the
  // first render.
  const latest = useRef({ frame, scale, change });
  latest.current = { frame, scale, change };
  return useMemo(() => {
    let start = latest.current.frame;
    // The callbacks have to run on the JavaScript thread, since they read a ref and set React
    // state.
    return Gesture.Pan()
      .runOnJS(true)
      .minDistance(0)
      .onBegin(() => {
        // Held fixed for the whole drag, while the frame itself changes with each update.
        start = latest.current.frame;
      })
      .onUpdate(({ translationX, translationY }) => {
        const { scale: pixel, change: report } = latest.current;
        // The translation counts from the start of the drag, so it is added to the starting frame;
        // added to the current one it would count again with each update. At a scale of 0.11, 33
        // on the screen are 300 photo pixels.
        report(start, { x: translationX / pixel, y: translationY / pixel });
      });
  }, []);
}

type HandleProps = {
  corner: Corner;
  frame: Frame;
  scale: number;
  onDrag: (start: Frame, way: Way) => void;
};

/**
 * A component of its own, because each corner needs its own gesture and a hook may not be called
 * inside the page's `map`.
 */
function Handle({ corner, frame, scale, onDrag }: HandleProps) {
  const gesture = useDrag(frame, scale, onDrag);
  return (
    <GestureDetector gesture={gesture} touchAction="none">
      <View testID={`photo_crop_${corner}`} style={[styles.handle, handleStyles[corner]]}>
        <View style={[styles.mark, markStyles[corner]]} />
      </View>
    </GestureDetector>
  );
}

/** The whole photo with a frame over it: what is in the frame is what gets sent. */
export function CroppingPage({ photo, cut, onChoose }: Props) {
  const { top, bottom } = useSafeArea();
  // Width by height, so a cut of 1080 by 1650 gives about 0.65; undefined leaves the sides free of
  // each other.
  const shape = cut.isFree ? undefined : cut.width / cut.height;
  // Worked out on the first render only; a different photo in the props wouldn't reset it.
  const [frame, setFrame] = useState(() => firstFrame(photo, shape));
  const [room, setRoom] = useState<Size>();
  // The smaller ratio makes the whole photo fit: 3000 by 2000 in a room of 330 by 500 gives 0.11,
  // drawn as 330 by 220. The 1 only stands in until the layout is known, and no photo is drawn
  // before that.
  const scale = room ? Math.min(room.width / photo.width, room.height / photo.height) : 1;
  const move = useDrag(frame, scale, (start, way) => setFrame(moveFrame(start, way, photo)));

  // Shared by the shade, the frame and the corners, which keeps all three on the same spot.
  const place = {
    left: frame.x * scale,
    top: frame.y * scale,
    width: frame.width * scale,
    height: frame.height * scale,
  };
  // The order of the layers matters: the corners come last so that a handle gets the touch before
  // the frame beneath, and their container lets touches between the handles through. The least
  // side is 88 on the screen, which is 800 photo pixels at a scale of 0.11.
  return (
    <View
      testID="photo_crop"
      style={[styles.page, { paddingTop: top + edge, paddingBottom: bottom + edge }]}
    >
      <Text role="heading" style={styles.title}>
        {Language('ui_edit_listing_page')}
      </Text>
      <View style={styles.room} onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout)}>
        {room && (
          <View style={{ width: photo.width * scale, height: photo.height * scale }}>
            <Image
              source={{ uri: photo.uri }}
              contentFit="fill"
              draggable={false}
              accessibilityLabel=""
              style={StyleSheet.absoluteFill}
            />
            <View style={styles.clip}>
              <View style={[styles.shade, place]} />
            </View>
            <GestureDetector gesture={move} touchAction="none">
              <View testID="photo_crop_frame" style={[styles.frame, place]}>
                <View style={[styles.line, styles.across, { top: '33.3%' }]} />
                <View style={[styles.line, styles.across, { top: '66.6%' }]} />
                <View style={[styles.line, styles.down, { left: '33.3%' }]} />
                <View style={[styles.line, styles.down, { left: '66.6%' }]} />
              </View>
            </GestureDetector>
            <View style={[styles.corners, place]}>
              {corners.map((corner) => (
                <Handle
                  key={corner}
                  corner={corner}
                  frame={frame}
                  scale={scale}
                  onDrag={(start, way) =>
                    setFrame(dragCorner(start, corner, way, { photo, least: 88 / scale, shape }))
                  }
                />
              ))}
            </View>
          </View>
        )}
      </View>
      <View style={styles.buttons}>
        <View style={styles.button}>
          <VVGenericButton
            testID="photo_crop_cancel"
            title={Language('acc_quit')}
            onPress={() => onChoose(null)}
          />
        </View>
        <View style={styles.button}>
          <VVGenericButton
            testID="photo_crop_choose"
            title={Language('ui_select')}
            style={EVVGenericButtonStyle.primary}
            onPress={() => onChoose(frame)}
          />
        </View>
      </View>
    </View>
  );
}

const edge = VVStyle.responsiveSize(16);
/**
 * The area that takes the touch, larger than the mark drawn in it.
 */
const handle = VVStyle.responsiveSize(44);
const thick = 3;

/**
 * The shade is one huge shadow around the frame, and `clip` cuts it off at the photo's edges.
 */
const styles = StyleSheet.create({
  page: {
    width: '100%',
    height: '100%',
    gap: VVStyle.responsiveSize(16),
    paddingHorizontal: VVStyle.responsiveSize(24),
    backgroundColor: '#17181C',
  },
  title: { ...textStyles.heading, color: Colors.White, textAlign: 'center' },
  room: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  // Darkens all around the frame.
  shade: { position: 'absolute', boxShadow: '0 0 0 4000px rgba(23,24,28,0.65)' },
  frame: { position: 'absolute', borderWidth: 1, borderColor: Colors.White, cursor: 'pointer' },
  line: { position: 'absolute', backgroundColor: 'rgba(255,255,255,0.35)' },
  across: { left: 0, right: 0, height: 1 },
  down: { top: 0, bottom: 0, width: 1 },
  corners: { position: 'absolute', pointerEvents: 'box-none' },
  handle: { position: 'absolute', width: handle, height: handle },
  mark: {
    position: 'absolute',
    width: VVStyle.responsiveSize(20),
    height: VVStyle.responsiveSize(20),
    borderColor: Colors.White,
  },
  buttons: { flexDirection: 'row', gap: VVStyle.responsiveSize(12) },
  button: { flex: 1 },
});

/**
 * Centres each handle on its corner of the frame: a handle of 44 sticks out by 22.
 */
const outside = -handle / 2;
const handleStyles = StyleSheet.create({
  topLeft: { top: outside, left: outside },
  topRight: { top: outside, right: outside },
  bottomLeft: { bottom: outside, left: outside },
  bottomRight: { bottom: outside, right: outside },
});
/**
 * With a handle of 44 this is 20, while the frame's corner lies at 22. The stroke of 3 thus covers
 * 20 to 23 and ends flush with the frame's line of 1.
 */
const middle = handle / 2 - thick + 1;
const markStyles = StyleSheet.create({
  topLeft: { top: middle, left: middle, borderTopWidth: thick, borderLeftWidth: thick },
  topRight: { top: middle, right: middle, borderTopWidth: thick, borderRightWidth: thick },
  bottomLeft: { bottom: middle, left: middle, borderBottomWidth: thick, borderLeftWidth: thick },
  bottomRight: { bottom: middle, right: middle, borderBottomWidth: thick, borderRightWidth: thick },
});
