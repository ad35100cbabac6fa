/*
 * Draws one member as a pressable photo in a ring, with the name on a single line below. The ring
 * is built by nesting: a gradient disc, a white disc inside its padding, and the photo inside
 * that. A press opens the profile and hands over what the list already knows.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import type { MemberListItem } from '@/api/records';
import { activityOf } from '@/components/icons/activityOf';
import { ageText } from '@/components/user-interface/ageText';
import { Colors } from '@/components/user-interface/Colors';
import { Photo } from '@/components/user-interface/Photo';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { NavigateToProfile } from '@/navigation/NavigationFunctions';

/**
 * The gradient takes a list of at least two colours; two equal ones give a plain ring.
 */
const grey = ['#D9DCE3', '#D9DCE3'] as const;

/** A suggested member; the ring glows for who is online. */
export function HomeMatchesSingleItemComp({ member }: { member: MemberListItem }) {
  const { user_id, pointers, profile } = member;
  const { name, age, thumbnail_url_retina: profilePictureUrl, online_status } = profile;
  // Name, age and picture travel along with the id and pointer, so the profile has them before any
  // answer of its own.
  const open = () =>
    NavigateToProfile(user_id, pointers.get_profile_pointer, false, {
      name,
      age,
      profilePictureUrl,
    });
  return (
    <VVButton onPress={open} accessibilityLabel={name + ageText(age)} style={styles.member}>
      <LinearGradient
        colors={activityOf(online_status) ? Colors.BrandLinearGradient : grey}
        style={styles.ring}
      >
        <View style={styles.gap}>
          <Photo source={profilePictureUrl} style={styles.photo} />
        </View>
      </LinearGradient>
      <Text style={styles.name} numberOfLines={1}>
        {name}
      </Text>
    </VVButton>
  );
}

/**
 * The paddings don't scale, the ring does. At a size of 64 the white disc is 60 wide and the photo
 * 56; the shared radius of 32 is more than half of either, so both stay round.
 */
const ringSize = VVStyle.responsiveSize(64);
const styles = StyleSheet.create({
  member: {
    width: VVStyle.responsiveSize(72),
    alignItems: 'center',
    gap: VVStyle.responsiveSize(4),
  },
  ring: { width: ringSize, height: ringSize, padding: 2, borderRadius: ringSize / 2 },
  gap: { flex: 1, padding: 2, borderRadius: ringSize / 2, backgroundColor: Colors.White },
  photo: { flex: 1, borderRadius: ringSize / 2, backgroundColor: Colors.GreyFill },
  name: { ...textStyles.note, maxWidth: '100%' },
});
