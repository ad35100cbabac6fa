/*
 * Puts a header, tabs or a title bar, and a paged list of members on one screen. The route name
 * picks an entry of memberLists, which supplies title, tabs, row kind and texts for the empty
 * case; useMemberList turns that entry into the list, the news flag and markSeen. The list's own
 * place then decides which tab looks selected and which texts are shown, while ListScreen gets the
 * list, the row renderer and the empty view.
 */
import type { ListRenderItemInfo } from '@shopify/flash-list';
import { useCallback } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { ListScreen } from '@/components/lists/ListScreen';
import { Colors } from '@/components/user-interface/Colors';
import { VVGenericHeaderV2 } from '@/components/user-interface/header/VVGenericHeaderV2';
import { VVGenericTabs } from '@/components/user-interface/header/VVGenericTabs';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { EmptyMemberList } from './EmptyMemberList';
import { type MemberList, type MemberListRoute, memberLists } from './memberLists';
import type { ProfileListContent } from './ProfileListContent';
import { GenerateListItemObjectForProfileListV3 } from './ProfileListItemObject';
import { ProfileListingItem } from './ProfileListingItem';
import { ProfileListingItemV2 } from './ProfileListingItemV2';
import { ProfileListingItemV3 } from './ProfileListingItemV3';
import { useMemberList } from './useMemberList';

/**
 * Built from the member's id and not the row's position, so a row keeps its identity when others
 * before it go.
 */
const keyOf = ({ user_id }: ProfileListContent) => `key_for_listing${user_id}`;

/** One of the lists of members, a page at a time. */
export function MemberListComp({ routeName }: { routeName: MemberListRoute }) {
  const settings: MemberList = memberLists[routeName];
  const { title, tabs, openTab, row } = settings;
  const { list, hasNews, markSeen } = useMemberList(settings);
  // Taken from the list and not from the route, so the selected tab matches the place that the
  // list reports.
  const { tab, page } = list.place;
  // Taken out of the list so that renderItem can depend on this function alone and not on the
  // whole list object.
  const { reload } = list;
  // May be undefined when the tab isn't among the entry's tabs, which is why the title bar and the
  // empty view check it first.
  const shown = tabs[tab];

  useScreenInFront(routeName, tab);

  // Stays the same function until row or reload changes, so a render caused by the news flag, for
  // example, hands the list no new renderer.
  const renderItem = useCallback(
    ({ item }: ListRenderItemInfo<ProfileListContent>) => {
      // This kind gets its item converted first, with row.source; the other two take the raw
      // content and a listingType.
      if (row.kind === 'current')
        return (
          <ProfileListingItemV3
            listItem={GenerateListItemObjectForProfileListV3(item, row.source)}
          />
        );
      const Row = row.kind === 'legacy' ? ProfileListingItem : ProfileListingItemV2;
      // Passing true counts the reload as asked for by the member, so a failure is told and not
      // passed over in silence.
      return <Row content={item} listingType={row.listingType} refreshList={() => reload(true)} />;
    },
    [row, reload],
  );

  // An entry with openTab gets the tab bar, with the news button as its last element. Any other
  // gets a title bar, provided that its tab has a title of its own, and the news button sits in
  // there.
  return (
    <View style={styles.screen}>
      <VVGenericHeaderV2 title={Language(title)} preferredOptions={{ backButton: true }} />
      {openTab ? (
        <VVGenericTabs
          elements={[
            ...Object.entries(tabs).map(([name, { title: tabTitle = title }]) => ({
              title: Language(tabTitle),
              isSelected: name === tab,
              onPress: () => {
                // Pressing the selected tab on page 3 opens that tab again; on page 1 there is
                // nowhere to go, and nothing happens.
                if (name !== tab || page !== 1) openTab(name);
              },
            })),
            {
              title: Language('ui_saw_news'),
              isButtonOnly: true,
              hideMe: !hasNews,
              onPress: markSeen,
            },
          ]}
        />
      ) : (
        shown?.title && (
          <View style={styles.titleBar}>
            <Text style={styles.title}>{Language(shown.title)}</Text>
            {hasNews && (
              <VVButton testID="member_list_mark_seen" onPress={markSeen} style={styles.seen}>
                <Text style={styles.seenText}>{Language('ui_saw_news')}</Text>
              </VVButton>
            )}
          </View>
        )
      )}
      <ListScreen
        list={list}
        routeName={routeName}
        testID="members"
        keyOf={keyOf}
        renderItem={renderItem}
        empty={
          shown && (
            <EmptyMemberList
              text={shown.empty[0]}
              invitation={shown.empty[1]}
              isFine={row.kind === 'compact'}
            />
          )
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.White },
  titleBar: {
    minHeight: VVStyle.responsiveSize(45),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: VVStyle.responsiveSize(12),
    paddingHorizontal: VVStyle.responsiveSize(16),
    borderBottomWidth: 1,
    borderBottomColor: Colors.GreyStroke,
  },
  title: { ...textStyles.label, flexShrink: 1 },
  seen: { height: VVStyle.responsiveSize(44), justifyContent: 'center' },
  seenText: { ...textStyles.label, color: Colors.BrandColor },
});
