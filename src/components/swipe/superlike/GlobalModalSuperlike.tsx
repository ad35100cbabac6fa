import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { IconClose } from '@/components/icons/Icons';
import type { UserObject } from '@/components/profile/record/UserModels';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { VVModal } from '@/components/user-interface/modals/VVModal';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language } from '@/localization/Language';
import { GetUserInventoryStatusWithPromise } from '@/member/userInventory';
import type { Superlike } from './createSuperlike';
import { EGlobalModalSuperlikeStates } from './EGlobalModalSuperlikeStates';
import { GlobalModalSuperlikeFinished } from './GlobalModalSuperlikeFinished';
import { GlobalModalSuperlikeNone } from './GlobalModalSuperlikeNone';
import { GlobalModalSuperlikeWeHaveSuperlike } from './GlobalModalSuperlikeWeHaveSuperlike';
import type { SuperlikeViewProps } from './SuperlikeViewProps';
import { superlikeGround } from './superlikeStyles';

const { LOADING, NO_SUPERLIKE, WE_HAVE_SUPERLIKE, FINISHED } = EGlobalModalSuperlikeStates;

type Look = {
  View: ComponentType<SuperlikeViewProps>;
  /** From the sheet's top to its end. */
  ground: readonly [string, string];
  /** Below the content, where the system keeps its own. */
  end: string;
};
const white = [Colors.White, Colors.White] as const;

const looks: Record<EGlobalModalSuperlikeStates, Look> = {
  [LOADING]: { View: () => <LoadingIndicatorComp />, ground: white, end: Colors.White },
  [NO_SUPERLIKE]: { View: GlobalModalSuperlikeNone, ground: white, end: Colors.White },
  [WE_HAVE_SUPERLIKE]: {
    View: GlobalModalSuperlikeWeHaveSuperlike,
    ground: superlikeGround,
    end: '#F5F7FA',
  },
  [FINISHED]: {
    View: GlobalModalSuperlikeFinished,
    ground: superlikeGround,
    end: superlikeGround[1],
  },
};

type Props = {
  userObject: UserObject;
  superlike: Superlike;
  initialState?: EGlobalModalSuperlikeStates;
  /** Takes the modal away. */
  onClose: () => void;
  refreshFunction?: (isSendTried: boolean) => void;
};

/** The sheet from which a member spends a super like on another one. */
export function GlobalModalSuperlike({
  userObject,
  superlike,
  initialState = LOADING,
  onClose,
  refreshFunction = () => {},
}: Props) {
  const [modalState, setModalState] = useState(initialState);
  const { View, ground, end } = looks[modalState];

  function closeIt(isSendTried = superlike.isBegun()) {
    if (superlike.isClosed()) return;
    onClose();
    superlike.close();
    refreshFunction(isSendTried);
  }

  const findState = useEffectEvent(() =>
    GetUserInventoryStatusWithPromise().then(
      ({ remaining_superlikes }) =>
        setModalState(remaining_superlikes > 0 ? WE_HAVE_SUPERLIKE : NO_SUPERLIKE),
      () => closeIt(),
    ),
  );
  useEffect(() => {
    if (modalState === LOADING) void findState();
  }, [modalState]);

  return (
    <VVModal
      isOpen
      onClose={closeIt}
      contentHorizontalPadding={0}
      contentVerticalPadding={0}
      contentContainerBackground={end}
      contentContainerBottomBackground={end}
    >
      <LinearGradient colors={ground} style={styles.sheet}>
        <ScrollView keyboardShouldPersistTaps="handled" alwaysBounceVertical={false}>
          <VVButton
            testID="superlike_modal_close_button"
            accessibilityLabel={Language('ui_close')}
            onPress={() => closeIt()}
            style={styles.close}
          >
            <IconClose size={VVStyle.responsiveSize(24)} color="#979DB2" />
          </VVButton>
          <View userObject={userObject} superlike={superlike} closeIt={closeIt} />
        </ScrollView>
      </LinearGradient>
    </VVModal>
  );
}

const styles = StyleSheet.create({
  sheet: { width: '100%', flexShrink: 1 },
  close: {
    alignSelf: 'flex-end',
    width: VVStyle.responsiveSize(48),
    height: VVStyle.responsiveSize(44),
    alignItems: 'center',
    justifyContent: 'center',
  },
});
