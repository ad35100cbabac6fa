/*
 * Shows a notice with a picture and a title in place of an empty list. The optional invitation
 * decides how much more there is: with it come a second text, a button that opens the matches and,
 * where joints provides the component, suggested members below the notice.
 */
import { StyleSheet, View } from 'react-native';
import { EmptyNotice } from '@/components/lists/EmptyNotice';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { NavigateToMatches } from '@/navigation/NavigationFunctions';
import { joints } from './joints';
import { NobodyPicture } from './NobodyPicture';

type Props = {
  text: TextKey;
  /**
   * Left out, the notice has neither text nor button, and no suggestions follow.
   */
  invitation?: TextKey;
  /** It is good that nobody is here. */
  isFine?: boolean;
};

/** A list without members; where there is something to do about it, the suitable ones are a press away. */
export function EmptyMemberList({ text, invitation, isFine = false }: Props) {
  // Read while rendering, not when the module loads, and checked before use because it may be
  // absent.
  const { SuggestedMembers } = joints;
  return (
    <>
      <EmptyNotice
        testID="member_list_empty"
        picture={<NobodyPicture mark={isFine ? 'tick' : 'heart'} />}
        title={Language(text)}
        text={invitation && Language(invitation)}
      >
        {invitation && (
          <View style={styles.button}>
            <VVGenericButton
              title={Language('ui_see_matches')}
              style={EVVGenericButtonStyle.primary}
              onPress={() => NavigateToMatches()}
              testID="member_list_see_matches"
            />
          </View>
        )}
      </EmptyNotice>
      {invitation && SuggestedMembers && <SuggestedMembers />}
    </>
  );
}

/**
 * The fixed width belongs to the View around the button, which exists with an invitation alone.
 */
const styles = StyleSheet.create({ button: { width: VVStyle.responsiveSize(220) } });
