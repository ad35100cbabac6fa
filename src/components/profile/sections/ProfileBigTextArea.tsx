/*
 * Shows one of a member's two long texts under a title, with a like button that gets the text and
 * its field name. `fieldName` picks the text from `AboutDetails` and also becomes part of the test
 * IDs, so renaming a field changes those IDs too.
 */
import { StyleSheet, Text, View } from 'react-native';
import { EQuotingSource } from '@/components/chat/QuoteObject';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { ProfileLikeButton } from '../quoting/ProfileLikeButton';
import type { UserObject } from '../record/UserModels';
import { ProfileSpacer } from './ProfileSpacer';
import { SectionTitle } from './SectionTitle';

type Props = {
  user: UserObject;
  fieldName?: 'aboutyourself' | 'lookingfor';
  title: string;
};

/** What members write about themselves, or about whom they look for. */
export function ProfileBigTextArea({ user, fieldName = 'aboutyourself', title }: Props) {
  const text = user.AboutDetails[fieldName].value;
  const name = `profile_big_text_area_${fieldName}`;
  // An unwritten text reads as an empty string. The title, the button and the spacer then go with
  // it, so no gap is left on the profile.
  if (!text) return null;
  return (
    <View testID={name}>
      <SectionTitle testID={`${name}_title`} title={title} />
      <Text testID={`${name}_value`} style={styles.text}>
        {text}
      </Text>
      <ProfileLikeButton
        testID={`${name}_like_button`}
        userData={user}
        likeSource={EQuotingSource.profileText}
        question={fieldName}
        answer={text}
        extraStyle={styles.heart}
      />
      <ProfileSpacer />
    </View>
  );
}

const styles = StyleSheet.create({
  text: { ...textStyles.body, marginHorizontal: VVStyle.responsiveSize(16) },
  heart: { top: VVStyle.responsiveSize(18) },
});
