import { SettingsPage } from './SettingsPage';
import { SettingsRows } from './SettingsRows';

/** A phone's settings; those about privacy are pressed. */
export const PrivacySettingsPicture = () => (
  <SettingsPage>
    <SettingsRows
      rows={[
        { sign: 'bell', words: 96, end: 'arrow' },
        { sign: 'screen', words: 72, end: 'arrow' },
        { sign: 'privacy', words: 118, end: 'arrow', mark: 'pressed' },
        { sign: 'music', words: 64, end: 'arrow' },
      ]}
    />
  </SettingsPage>
);
