/*
 * The common frame for picking photos from another network: title, loading, failure and access
 * request, plus a footer that adds the ticked photos. The caller owns the step and the ticks, and
 * supplies the album or photo views as children. Each way out goes through onClose, with the
 * ticked photos or with an empty list.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text } from 'react-native';
import { IconFacebook, IconInstagram } from '@/components/icons/Icons';
import { Colors } from '@/components/user-interface/Colors';
import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { textStyles } from '@/components/user-interface/textStyles';
import {
  EVVGenericButtonStyle,
  VVGenericButton,
} from '@/components/user-interface/VVGenericButton';
import { AccessRequest } from './AccessRequest';
import { Panel } from './Panel';

/**
 * "as const" keeps each source a literal, as AccessRequest demands. The icon appears twice because
 * the one in access lies on the coloured button and may need another colour.
 */
const networks = {
  facebook: {
    icon: <IconFacebook />,
    access: { source: "Facebook'tan", icon: <IconFacebook />, color: '#1464C8' },
  },
  instagram: {
    icon: <IconInstagram />,
    access: {
      source: "Instagram'dan",
      icon: <IconInstagram color={Colors.White} />,
      color: '#C13584',
    },
  },
} as const;

/**
 * Generic because the panel never looks inside a photo: it only counts the ticked ones and hands
 * them back in the caller's own type.
 */
type Props<Photo> = {
  network: keyof typeof networks;
  /** The steps that all networks have in common; the others are the children. */
  step: 'loading' | 'failed' | 'access' | 'albums' | 'photos';
  ticked: readonly Photo[];
  onAllow: () => void;
  /** Gets the ticked photos, or none. */
  onClose: (photos: readonly Photo[]) => void;
  /**
   * Drawn at each step, so the caller must leave them out during loading, failed and access, or
   * they would appear below those.
   */
  children: ReactNode;
};

/** Where members tick photos that they have in another network. */
export function NetworkPanel<Photo>({
  network,
  step,
  ticked,
  onAllow,
  onClose,
  children,
}: Props<Photo>) {
  const { icon, access } = networks[network];
  // Closing the panel and refusing access both end here, and drop whatever was ticked.
  const quit = () => onClose([]);
  // The footer depends on the ticks and not on the step. With none it is false, which React draws
  // as nothing; with 2 the button reads "Seçilen 2 Fotoğrafı Ekle".
  return (
    <Panel
      icon={icon}
      title={`${access.source} Seç`}
      onClose={quit}
      footer={
        ticked.length > 0 && (
          <VVGenericButton
            testID="photo_panel_add"
            title={`Seçilen ${ticked.length > 1 ? `${ticked.length} ` : ''}Fotoğrafı Ekle`}
            style={EVVGenericButtonStyle.primary}
            onPress={() => onClose(ticked)}
          />
        )
      }
    >
      {step === 'loading' && <LoadingIndicatorComp />}
      {step === 'failed' && <Text style={styles.failed}>Fotoğraflar yüklenemedi.</Text>}
      {step === 'access' && <AccessRequest {...access} onAllow={onAllow} onQuit={quit} />}
      {children}
    </Panel>
  );
}

const styles = StyleSheet.create({
  failed: { ...textStyles.small, textAlign: 'center', color: Colors.VVText2 },
});
