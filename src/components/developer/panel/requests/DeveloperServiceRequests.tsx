/*
 * Draws the panel's list of logged requests and the ways out of it. The records arrive as props
 * already joined with their answers and are drawn in the order given; pressing one hands the whole
 * record to openExtraInfo. The view keeps no state of its own: refreshing, closing and changing
 * the view all go through the caller's functions.
 */
import { StyleSheet, Text, View } from 'react-native';
import { pathOf } from '@/api/requestHooks';
import { IconClose, IconFilter } from '@/components/icons/controlIcons';
import { Colors } from '@/components/user-interface/Colors';
import { textStyles } from '@/components/user-interface/textStyles';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { HeadButton } from '../look/HeadButton';
import { PanelButton } from '../look/PanelButton';
import { PanelPage } from '../look/PanelPage';
import { PulledArea } from '../look/PulledArea';
import type { RequestListProps } from '../panelView';
import { DeveloperApiChanger } from './DeveloperApiChanger';
import type { JoinedRecord } from './DeveloperGetRequestsAndResponses';

/**
 * Success is tested first, and it implies an answer, because isSuccess is read from the response's
 * status. What is left splits in two: an answer with another status gives yellow, no answer at all
 * gives red. A request still under way therefore looks red until the list is loaded again after
 * its answer.
 */
function fillOf({ isSuccess, isThereResponse }: JoinedRecord) {
  if (isSuccess) return '#ffffff';
  return isThereResponse ? '#eccb57' : '#e56969';
}

/** What the app has asked the server, the newest first, coloured by what came of it. */
export function DeveloperServiceRequests({
  setModalVisibility,
  setRefreshingStatus,
  refreshList,
  isRefreshing,
  insets,
  requestsAndResponses,
  openExtraInfo,
  changeDeveloperHelperType,
}: RequestListProps) {
  // Shared by the close button and the action sheet, so both shut the panel in the same way.
  const close = () => setModalVisibility(false);
  // The flag goes up before the load starts, so that the spinner covers the whole of it. This view
  // never sets it back to false; whoever passes in refreshList has to.
  const refresh = () => {
    setRefreshingStatus(true);
    refreshList();
  };
  // The foot stands outside the PulledArea, so the button for the functions stays in place while
  // the rows scroll.
  return (
    <PanelPage
      title="Developer Helper"
      insets={insets}
      buttons={
        <>
          <HeadButton
            label="Developer Settings"
            Icon={IconFilter}
            onPress={() => changeDeveloperHelperType('developerSettings')}
          />
          <DeveloperApiChanger closeModal={close} />
          <HeadButton label="Close panel" Icon={IconClose} onPress={close} />
        </>
      }
    >
      <PulledArea isRefreshing={isRefreshing} onRefresh={refresh}>
        {requestsAndResponses.map((record) => (
          <VVButton
            key={record.uuid}
            testID="developer_request"
            onPress={() => openExtraInfo(record)}
            style={[styles.row, { backgroundColor: fillOf(record) }]}
          >
            <Text style={styles.method}>{`${record.request.method.toUpperCase()}:`}</Text>
            <Text style={styles.path}>{pathOf(record.url)}</Text>
          </VVButton>
        ))}
      </PulledArea>
      <View style={styles.foot}>
        <PanelButton
          title="Developer Functions"
          onPress={() => changeDeveloperHelperType('developerFunctions')}
        />
      </View>
    </PanelPage>
  );
}

/**
 * A row has a least height, not a fixed one, and the path takes the width the method leaves, so a
 * long path wraps and the row grows with it.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: VVStyle.responsiveSize(48),
    flexDirection: 'row',
    alignItems: 'center',
    gap: VVStyle.responsiveSize(8),
    paddingHorizontal: VVStyle.responsiveSize(16),
    paddingVertical: VVStyle.responsiveSize(8),
    borderBottomWidth: 1,
    borderBottomColor: Colors.VVStroke1,
  },
  method: textStyles.label,
  path: { ...textStyles.small, flex: 1 },
  foot: { flexDirection: 'row', padding: VVStyle.responsiveSize(16) },
});
