/*
 * Draws the frame around a slide's own content on the fixed canvas, with all measures taken from
 * the look it is given. It also decides when the picture is due: the photo has to have settled and
 * the middle to be laid out. useSlidePicture gets that signal, takes the picture through the ref
 * of the canvas and passes the address to writeImage.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { NewIconAppLogo } from '@/components/icons/NewIcons';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';
import type { PersonalityReport } from '../PersonalityReport';
import { canvasSize, slideFont } from './canvas';
import type { SlideLook } from './slideLooks';
import { useSlidePicture } from './useSlidePicture';

/**
 * SlidePager fills these in, and the slides hand them on to ShareSlide unchanged.
 */
export type SlideProps = {
  personalityReport: PersonalityReport;
  /** Gets the address of the slide's picture, once. */
  writeImage: (address: string) => void;
};
/**
 * Slides that measure their middle before they can draw it pass isLaidOut. Left out, it counts as
 * true and the middle holds nothing up.
 */
type Props = SlideProps & {
  look: SlideLook;
  /** Whether the middle stands as it will be. */
  isLaidOut?: boolean;
  children: ReactNode;
};

/** What the slides have in common: the member in a few words above, the logo below. */
export function ShareSlide({
  personalityReport: { SummaryTitle, AvatarUrl, TagsTexts },
  writeImage,
  look,
  isLaidOut = true,
  children,
}: Props) {
  const [hasPhoto, setHasPhoto] = useState(false);
  // The hook also waits for the fonts, and after 10 seconds it takes the picture as it stands,
  // even if this condition is still false.
  const canvas = useSlidePicture(isLaidOut && hasPhoto, writeImage);
  const { accent, band, lowerBand, picture, holder } = look;
  // Serves both onLoad and onError: a photo that can't be loaded must not hold the picture up. The
  // flag never goes back to false, so a second call changes nothing.
  const showPhoto = () => setHasPhoto(true);
  // Android may drop a View that only does layout from the native tree; collapsable={false} keeps
  // it there, so the ref has something to take a picture of.
  return (
    <View ref={canvas} collapsable={false} style={[styles.canvas, look.margin, { gap: look.gap }]}>
      <View style={styles.summary}>
        <View
          style={[
            styles.band,
            {
              gap: band.gap,
              paddingVertical: band.padding,
              borderTopLeftRadius: band.radius,
              borderTopRightRadius: band.radius,
              backgroundColor: accent,
            },
          ]}
        >
          <Text style={[styles.title, look.summary]}>{SummaryTitle}</Text>
          <View
            style={[styles.holder, { width: holder, height: holder, borderRadius: holder / 2 }]}
          >
            <Photo
              source={AvatarUrl}
              onLoad={showPhoto}
              onError={showPhoto}
              style={{ width: picture, height: picture, borderRadius: picture / 2 }}
            />
          </View>
        </View>
        <View
          style={[
            styles.lowerBand,
            {
              padding: lowerBand.padding,
              borderColor: accent,
              borderBottomLeftRadius: lowerBand.radius,
              borderBottomRightRadius: lowerBand.radius,
            },
          ]}
        >
          <Text style={[styles.title, look.tags]}>{TagsTexts}</Text>
        </View>
      </View>
      <View style={styles.middle}>{children}</View>
      <View style={[styles.logo, { height: look.logo }]}>
        <NewIconAppLogo size={look.logo} />
      </View>
    </View>
  );
}

/**
 * The lower band has no top border because it meets the band above, whose fill has the colour of
 * that border, so both look like one box. The middle takes the height that is left and clips what
 * is taller, which keeps the logo in its place.
 */
const styles = StyleSheet.create({
  canvas: { ...canvasSize, alignItems: 'center', backgroundColor: Colors.White },
  summary: { width: '100%' },
  band: { alignItems: 'center' },
  title: { ...slideFont, textAlign: 'center', color: Colors.VVText1 },
  holder: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
  lowerBand: { borderWidth: 3, borderTopWidth: 0, backgroundColor: Colors.White },
  middle: { flex: 1, width: '100%', overflow: 'hidden' },
  logo: { width: '100%', alignItems: 'center', justifyContent: 'center' },
});
