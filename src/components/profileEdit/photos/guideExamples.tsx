/*
 * Holds the examples of a photo guide as plain data: one section of suitable photos and one of
 * unsuitable ones. Each section carries its heading, its explanation and its examples in nested
 * arrays, so that a component can walk through them without knowing any single example. Texts are
 * given as keys and pictures as ready elements, which are created once, when the module loads.
 */
import type { ReactElement } from 'react';
import { AdvertisingPhoto } from '@/components/photoUpload/pictures/AdvertisingPhoto';
import { BareSkinPhoto } from '@/components/photoUpload/pictures/BareSkinPhoto';
import { ChildPhoto } from '@/components/photoUpload/pictures/ChildPhoto';
import { CloseUpPhoto } from '@/components/photoUpload/pictures/CloseUpPhoto';
import { GroupPhoto } from '@/components/photoUpload/pictures/GroupPhoto';
import { ManPortraitPhoto } from '@/components/photoUpload/pictures/ManPortraitPhoto';
import { ManWithGuitarPhoto } from '@/components/photoUpload/pictures/ManWithGuitarPhoto';
import { SomebodyElsePhoto } from '@/components/photoUpload/pictures/SomebodyElsePhoto';
import { WomanHikingPhoto } from '@/components/photoUpload/pictures/WomanHikingPhoto';
import { WomanPortraitPhoto } from '@/components/photoUpload/pictures/WomanPortraitPhoto';
import type { TextKey } from '@/localization/Language';

/**
 * One example: a picture and the key of the line that goes with it. Only the two positive examples
 * set a second picture for men; the negative ones have the same picture for everybody.
 */
type GuideItem = {
  key: string;
  /**
   * A key into the localized texts, not the text itself, so it still has to be looked up before it
   * is drawn.
   */
  title: TextKey;
  picture: ReactElement;
  /** Shown to men in place of the other one. */
  pictureForMen?: ReactElement;
};
/**
 * Both sections share the same title key, so tell them apart by key or isPositive and not by
 * title.
 */
export type GuideSection = {
  key: string;
  title: TextKey;
  description: TextKey;
  isPositive: boolean;
  /**
   * The inner arrays are groups whose order counts: the positive section has one group of two, the
   * negative section two groups of three.
   */
  items: GuideItem[][];
};

/** Which photos belong into a profile, and which never do. */
export const guideExamples: GuideSection[] = [
  {
    key: 'positive',
    title: 'edit_photo_guide_text_title',
    description: 'edit_photo_guide_text_positive_desc',
    isPositive: true,
    items: [
      [
        {
          key: 'positive_1',
          title: 'edit_photo_guide_text_positive_1',
          picture: <WomanPortraitPhoto />,
          pictureForMen: <ManPortraitPhoto />,
        },
        {
          key: 'positive_2',
          title: 'edit_photo_guide_text_positive_2',
          picture: <WomanHikingPhoto />,
          pictureForMen: <ManWithGuitarPhoto />,
        },
      ],
    ],
  },
  {
    key: 'negative',
    title: 'edit_photo_guide_text_title',
    description: 'edit_photo_guide_text_negative_desc',
    isPositive: false,
    items: [
      [
        { key: 'negative_1', title: 'edit_photo_guide_text_negative_1', picture: <GroupPhoto /> },
        {
          key: 'negative_2',
          title: 'edit_photo_guide_text_negative_2',
          picture: <BareSkinPhoto />,
        },
        { key: 'negative_3', title: 'edit_photo_guide_text_negative_3', picture: <CloseUpPhoto /> },
      ],
      [
        { key: 'negative_4', title: 'edit_photo_guide_text_negative_4', picture: <ChildPhoto /> },
        {
          key: 'negative_5',
          title: 'edit_photo_guide_text_negative_5',
          picture: <SomebodyElsePhoto />,
        },
        {
          key: 'negative_6',
          title: 'edit_photo_guide_text_negative_6',
          picture: <AdvertisingPhoto />,
        },
      ],
    ],
  },
];
