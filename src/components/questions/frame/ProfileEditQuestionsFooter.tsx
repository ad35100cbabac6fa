import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';

type Props = {
  clickFunction?: () => void;
  /** What scrolls above it fades out below the button. */
  isThereScrollView?: boolean;
  typeOfButton?: keyof typeof titles;
  isBusy?: boolean;
};

const titles = { save: 'search_save_button', select: 'ui_select' } satisfies Record<
  string,
  TextKey
>;

/** What a list needs free at its end, so that its last row comes clear of the button. */
export const footerHeight = VVStyle.responsiveSize(68);

/** The button that ends every editor. */
export function ProfileEditQuestionsFooter({
  clickFunction,
  isThereScrollView = true,
  typeOfButton = 'save',
  isBusy = false,
}: Props) {
  return (
    <LinearGradient
      colors={['rgba(255,255,255,0)', Colors.White]}
      locations={[0, 0.4]}
      style={[styles.band, isThereScrollView && styles.over]}
    >
      <VVGenericButton
        testID={`profile_edit_question_${typeOfButton}`}
        title={Language(titles[typeOfButton])}
        style={isBusy ? EVVGenericButtonStyle.loading : EVVGenericButtonStyle.primary}
        onPress={clickFunction}
      />
    </LinearGradient>
  );
}

const styles = StyleSheet.create({
  band: {
    width: '100%',
    height: footerHeight,
    justifyContent: 'center',
    paddingHorizontal: VVStyle.responsiveSize(24),
    pointerEvents: 'box-none',
  },
  over: { marginTop: -footerHeight },
});
