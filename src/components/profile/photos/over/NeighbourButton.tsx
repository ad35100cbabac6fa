/*
 * Draws the arrow button that leads to the previous or next member, or an empty space of the same
 * size. On a press it logs the click and then opens the neighbour's profile, handing along the
 * name, age and thumbnail already at hand.
 */
import { StyleSheet, View } from 'react-native';
import { SendAnalyticalEvent } from '@/analytics/AnalyticsSenders';
import { IconLeftArrow, IconRightArrow } from '@/components/icons/Icons';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { NavigateToProfile } from '@/navigation/NavigationFunctions';
import type { Neighbour } from '../../record/profileParts';
import { PhotoButton } from './PhotoButton';

type Props = { neighbour: Neighbour; direction: 'prev' | 'next' };

/** Goes on to the member before or after this one. Its place stays when there is none. */
export function NeighbourButton({ neighbour, direction }: Props) {
  const { userId, pointer, name, age, thumbnail } = neighbour;
  const Arrow = direction === 'prev' ? IconLeftArrow : IconRightArrow;
  // Both a positive id and a pointer are needed to open a profile.
  if (userId <= 0 || pointer === '') return <View style={styles.place} />;
  // The direction is part of the event's name, such as profile_next_profile_click.
  function open() {
    SendAnalyticalEvent[`profile_${direction}_profile_click`]();
    NavigateToProfile(userId, pointer, false, { name, age, profilePictureUrl: thumbnail });
  }
  return (
    <PhotoButton
      size={40}
      testID={`profile_${direction}_button`}
      label={name + ageText(age)}
      color="rgba(0,0,0,0.35)"
      onPress={open}
    >
      <Arrow color={Colors.White} />
    </PhotoButton>
  );
}

/**
 * Must match the button's size of 40, or the other buttons in the row would shift when a neighbour
 * is missing.
 */
const styles = StyleSheet.create({
  place: { width: VVStyle.responsiveSize(40), height: VVStyle.responsiveSize(40) },
});
