/*
 * Draws the title, the description and one switch per channel for a single notification kind. The
 * texts come from the static groups, the switch states from the shared settings store. A press
 * goes to that store and comes back first as an entry in `waiting`, later as a changed setting.
 */
import { StyleSheet, Text, View } from 'react-native';
import { IconBack } from '@/components/icons/Icons';
import { LoadFailed } from '@/components/lists/LoadFailed';
import type { useRecord } from '@/components/lists/useRecord';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { SwitchRow } from '../page/SwitchRow';
import { NotificationSettingsGroups, notificationChannels } from './NotificationSettingsGroups';
import { changeNotificationSetting, isOn, useNotificationSettings } from './notificationSettings';

type Props = {
  kind: string;
  /**
   * Needed only while no settings are held: a reload that fails later leaves the switches in
   * place.
   */
  loading: Pick<ReturnType<typeof useRecord>, 'phase' | 'error' | 'reload'>;
  onClose: () => void;
};

/** How one kind of notification may reach the member. */
export function ChannelSwitches({ kind, loading, onClose }: Props) {
  const { settings, waiting } = useNotificationSettings();
  // Kinds lie inside their groups, so the group is found first, for the description, and then the
  // kind in it, for the title: `ntf_new_wink` leads to the group `interactions`. An unknown kind
  // leaves both texts empty.
  const group = NotificationSettingsGroups.find(({ kinds }) =>
    kinds.some(({ key }) => key === kind),
  );
  const titleKey = group?.kinds.find(({ key }) => key === kind)?.title;
  const title = titleKey ? Language(titleKey) : '';
  // Undefined while nothing is loaded or when the settings have no entry for this kind; each
  // channel then counts as off.
  const setting = settings?.[kind];
  return (
    <View style={styles.area}>
      <VVButton
        testID="notification_kind_title"
        accessibilityLabel={`${title}, ${Language('profile_return')}`}
        onPress={onClose}
        style={styles.titleRow}
      >
        <IconBack size={VVStyle.responsiveSize(20)} />
        <Text style={styles.title}>{title}</Text>
      </VVButton>
      <Text style={styles.description}>{group && Language(group.description)}</Text>
      {!settings && loading.phase === 'failed' ? (
        <LoadFailed
          testID="notification_settings_load_failed"
          error={loading.error}
          onTryAgain={loading.reload}
        />
      ) : (
        notificationChannels.map((channel) => {
          // What the server has taken, not what was last pressed: the switch stays put while its
          // change waits and moves once that is accepted. A press asks for the opposite of this
          // value, and a further press on the same channel during the wait is dropped by
          // `changeNotificationSetting`.
          const isActive = isOn(setting, channel.key);
          return (
            <SwitchRow
              key={channel.key}
              testID={`notification_switch_${channel.key}`}
              title={Language(channel.title)}
              isOn={isActive}
              isBusy={waiting.some(
                (change) => change.kind === kind && change.channel === channel.key,
              )}
              isDisabled={!settings}
              onPress={() =>
                changeNotificationSetting({ kind, channel: channel.key, isOn: !isActive })
              }
            />
          );
        })
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, paddingVertical: VVStyle.responsiveSize(16) },
  titleRow: {
    minHeight: VVStyle.responsiveSize(44),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(20),
  },
  title: { ...textStyles.heading, flex: 1 },
  description: {
    ...textStyles.small,
    color: Colors.VVText2,
    paddingHorizontal: VVStyle.responsiveSize(20),
    paddingBottom: VVStyle.responsiveSize(12),
  },
});
