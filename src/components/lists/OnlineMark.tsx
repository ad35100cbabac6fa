/*
 * Turns a status into a dot through activityOf, and draws nothing when that gives no activity.
 * Being online is also told to screen readers; another activity shows its dot without a name.
 */
import { StyleSheet, View } from 'react-native';
import { activityOf } from '@/components/icons/activityOf';
import { IconActivity } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';

/** The dot at the lower right of a member's picture; nothing for somebody who has been away for a while. */
export function OnlineMark({ status }: { status: string }) {
  // Compared with the status itself, since activityOf can give a dot for more than being online.
  const isOnline = status === 'online';
  const activity = activityOf(status);
  if (!activity) return null;
  return (
    <View
      role={isOnline ? 'img' : undefined}
      aria-label={isOnline ? Language('my_profile_online') : undefined}
      style={styles.dot}
    >
      <IconActivity status={activity} size={VVStyle.responsiveSize(12)} />
    </View>
  );
}

/**
 * Placed against the parent, which should be as large as the picture. The icon of 12 in a white
 * disc of 16 leaves a rim of 2.
 */
const styles = StyleSheet.create({
  dot: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    width: VVStyle.responsiveSize(16),
    height: VVStyle.responsiveSize(16),
    borderRadius: VVStyle.responsiveSize(8),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.White,
  },
});
