/*
 * Lists the operator's mail address, phone number and WhatsApp number on a coloured band. The rows
 * are built as plain data, and the component draws each as a link if it has an address to open, or
 * else as mere text with the same look.
 */
import type { ReactElement } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Colors } from '@/components/user-interface/Colors';
import { VVButton } from '@/components/user-interface/VVButton';
import { VVStyle } from '@/components/user-interface/VVStyle';
import { Language, type TextKey } from '@/localization/Language';
import { Operator } from '@/localization/operator';
import { openLink } from '@/platform/device/links';
import { isAndroid } from '@/platform/platform';
import { MailIcon, PhoneIcon, WhatsAppLogo } from '../look/entryIcons';
import { entryLook } from '../look/entryLook';

/**
 * The label is a text key that is translated only when the row is drawn. It is the React key as
 * well, so no two rows may share one. A row without a link cannot be pressed.
 */
type Row = { label: TextKey; value: string; icon: ReactElement; link?: string };

/**
 * Being a function, it asks for the platform at each render and not when the module loads. Numbers
 * are shown in their national form, while the dialling form goes into the address. The mail row
 * has no link, and the phone row has one on Android only.
 */
const rows = (): Row[] => [
  {
    label: 'landing_mobile_page_contact_1',
    value: Operator.supportEmail,
    icon: <MailIcon size={22} />,
  },
  {
    label: 'landing_mobile_page_contact_2',
    value: Operator.supportPhone.national,
    icon: <PhoneIcon size={22} />,
    link: isAndroid() ? `tel:${Operator.supportPhone.dialling}` : undefined,
  },
  {
    label: 'landing_mobile_page_contact_3',
    value: Operator.whatsApp.national,
    icon: <WhatsAppLogo size={22} />,
    link: `https://api.whatsapp.com/send?phone=${Operator.whatsApp.dialling}&text=`,
  },
];

/** How to reach people who help. */
export function ContactBlock() {
  return (
    <View style={styles.block}>
      <View style={styles.column}>
        {rows().map(({ label, value, icon, link }) => {
          // Shared by both branches below, so a row looks the same with and without a link.
          const content = (
            <>
              <View style={styles.disc}>{icon}</View>
              <View style={styles.texts}>
                <Text style={styles.label}>{Language(label)}</Text>
                <Text style={styles.value}>{value}</Text>
              </View>
            </>
          );
          // If the address cannot be opened, the press has no effect: the catch keeps the rejected
          // promise from surfacing as unhandled, and no message is shown from here.
          return link ? (
            <VVButton
              key={label}
              accessibilityRole="link"
              onPress={() => void openLink(link).catch(() => {})}
              style={styles.row}
            >
              {content}
            </VVButton>
          ) : (
            <View key={label} style={styles.row}>
              {content}
            </View>
          );
        })}
      </View>
    </View>
  );
}

/**
 * Width and height of the circle behind an icon; half of it is the radius.
 */
const disc = VVStyle.responsiveSize(46);

const styles = StyleSheet.create({
  block: { backgroundColor: Colors.BrandBackgroundColor },
  column: {
    ...entryLook.column,
    paddingHorizontal: VVStyle.responsiveSize(24),
    paddingVertical: VVStyle.responsiveSize(32),
    gap: VVStyle.responsiveSize(20),
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: VVStyle.responsiveSize(16) },
  disc: {
    width: disc,
    height: disc,
    borderRadius: disc / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.16)',
  },
  texts: { flex: 1 },
  label: {
    fontSize: VVStyle.responsiveSize(13),
    lineHeight: VVStyle.responsiveSize(20),
    color: Colors.White,
    ...VVStyle.fontWeights.fontRegular,
  },
  value: {
    fontSize: VVStyle.responsiveSize(16),
    lineHeight: VVStyle.responsiveSize(24),
    color: Colors.White,
    ...VVStyle.fontWeights.fontSemiBold,
  },
});
