/*
 * Draws a member's photo as a circle of the given size, with the children after it in the same
 * View.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';

type Props = {
  url: string;
  userId: number;
  /**
   * Width and height alike; half of it is the corner radius, so 60 gives a radius of 30 and a full
   * circle.
   */
  size: number;
  /** The online mark. */
  children?: ReactNode;
};

/** The round picture at the beginning of a row. */
export const MemberPicture = ({ url, userId, size, children }: Props) => (
  <View>
    <Photo
      source={url}
      recyclingKey={String(userId)}
      transition={150}
      draggable={false}
      style={[styles.picture, { width: size, height: size, borderRadius: size / 2 }]}
    />
    {children}
  </View>
);

const styles = StyleSheet.create({ picture: { backgroundColor: Colors.GreyFill } });
