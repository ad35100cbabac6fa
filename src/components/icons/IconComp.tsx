import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';

type Props = {
  children?: ReactNode;
  /** Width of the box, and its height when `sizeHeight` gives none. The dot's measures follow it. */
  size?: number;
  sizeHeight?: number;
  indicator?: boolean;
  indicatorColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The box that every icon is drawn in, with a dot over its top-right corner on request. */
export function IconComp({
  children,
  size = 24,
  sizeHeight,
  indicator = false,
  indicatorColor = Colors.BrandLightBackgroundColor,
  containerStyle,
}: Props) {
  return (
    <View style={[styles.box, { width: size, height: sizeHeight || size }, containerStyle]}>
      {children}
      {indicator && (
        <View
          style={[
            styles.dot,
            {
              width: (11 * size) / 24,
              height: (11 * size) / 24,
              borderWidth: (2 * size) / 24,
              borderRadius: (11 * size) / 48,
              backgroundColor: indicatorColor,
            },
          ]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexGrow: 0,
    flexShrink: 0,
  },
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    borderColor: '#FFFFFF',
  },
});
