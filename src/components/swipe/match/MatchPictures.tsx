import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RegisterIconAvatar } from '@/components/icons/RegisterIcons';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { VVStyle } from '@/components/user-interface/VVStyle';

type Props = { own: string; other: string; badge: ReactNode };

const card = (url: string, turn: string) => (
  <View style={styles.box}>
    <View style={[styles.card, { transform: [{ rotate: turn }] }]}>
      <RegisterIconAvatar size={VVStyle.responsiveSize(48)} color={Colors.LightIconGrey} />
      {url !== '' && <Photo source={url} style={StyleSheet.absoluteFill} />}
    </View>
  </View>
);

/** The two who have found each other, leaning towards one another. */
export const MatchPictures = ({ own, other, badge }: Props) => (
  <View style={styles.row}>
    {card(own, '-15deg')}
    <View style={styles.badge}>{badge}</View>
    {card(other, '15deg')}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  box: {
    width: VVStyle.responsiveSize(110),
    height: VVStyle.responsiveSize(156),
    justifyContent: 'flex-end',
  },
  card: {
    height: VVStyle.responsiveSize(130),
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderRadius: VVStyle.responsiveSize(8),
    backgroundColor: Colors.GreyFill,
  },
  badge: {
    zIndex: 1,
    width: VVStyle.responsiveSize(54),
    height: VVStyle.responsiveSize(54),
    marginHorizontal: VVStyle.responsiveSize(-14),
    borderRadius: VVStyle.responsiveSize(27),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
    ...VVStyle.defaultSoftShadow,
  },
});
