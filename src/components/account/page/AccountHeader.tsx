/*
 * Draws the head from two sources: title, back action and account record come in as props, while
 * name, age and user id are read from the session, so the head can be filled before the record has
 * loaded. The line with the user id doubles as a button whose presses go to `useDeveloperUnlock`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { NewIconBack } from '@/components/icons/NewIcons';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { IconButton, iconButtonSize } from '@/components/user-interface/IconButton';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { GetUserAge, GetUserId, GetUserName } from '@/store/session';
import { useStore } from '@/store/store';
import type { MeAccountRecord } from '../record/accountRecord';
import { useDeveloperUnlock } from './useDeveloperUnlock';

type Props = {
  title?: string;
  backButtonFunction?: () => void;
  /** Names the member; the session does until it is there. */
  settingsObject: MeAccountRecord | null;
};

/**
 * Lets the back button be pressed without a handler; nothing happens then.
 */
const nothing = () => {};

/** The head of every account page: the way back, the title, and whose account it is. */
export function AccountHeader({ title = '', backButtonFunction = nothing, settingsObject }: Props) {
  // Stands in through `??`, so only a missing record or name brings it in; an empty name in the
  // record is shown as empty.
  const sessionName = useStore(GetUserName);
  // Comes from the session even once the record is there.
  const age = useStore(GetUserAge);
  const userId = useStore(GetUserId);
  // The taps are counted in a ref that belongs to this mounted head, so a newly mounted one starts
  // at zero.
  const tapUserId = useDeveloperUnlock();
  return (
    <View style={styles.header}>
      <View style={styles.bar}>
        <IconButton
          testID="header_back_button"
          label={Language('profile_return')}
          onPress={backButtonFunction}
        >
          <NewIconBack size={VVStyle.responsiveSize(24)} />
        </IconButton>
        <Text role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </Text>
        <View style={styles.side} />
      </View>
      <Text testID="account_header_name" numberOfLines={2} style={styles.name}>
        {settingsObject?.name ?? sessionName}
        <Text style={styles.age}>{ageText(age)}</Text>
      </Text>
      <VVButton
        testID="account_user_id"
        // Nothing tells that it can be tapped.
        accessibilityRole="text"
        activeOpacity={1}
        focusable={false}
        onPress={tapUserId}
        style={styles.userId}
      >
        <Text style={styles.userIdText}>
          {`${Language('acc_user_id')}: `}
          <Text style={styles.number}>{userId}</Text>
        </Text>
      </VVButton>
    </View>
  );
}

/**
 * `side` is an empty view of the width `iconButtonSize` that balances the back button. Without it
 * the title, which fills the space between with `flex: 1`, would be centred to the right of the
 * page's middle.
 */
const styles = StyleSheet.create({
  header: {
    paddingHorizontal: VVStyle.responsiveSize(6),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
    backgroundColor: Colors.White,
  },
  bar: { minHeight: iconButtonSize, flexDirection: 'row', alignItems: 'center' },
  side: { width: iconButtonSize },
  title: { ...textStyles.heading, flex: 1, textAlign: 'center' },
  name: {
    ...textStyles.strong,
    textAlign: 'center',
    paddingHorizontal: VVStyle.responsiveSize(16),
  },
  age: VVStyle.fontWeights.fontRegular,
  userId: {
    alignSelf: 'center',
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingBottom: VVStyle.responsiveSize(12),
  },
  userIdText: { ...textStyles.note, color: Colors.VVText2, textAlign: 'center' },
  number: VVStyle.fontWeights.fontSemiBold,
});
