import { SettingsPage } from './SettingsPage';
import { SettingsRows } from './SettingsRows';

/** The apps that want to see photos; this one is pressed. */
export const AppsWithPhotosPicture = () => (
  <SettingsPage>
    <SettingsRows
      rows={[
        { sign: 'message', words: 84, end: 'arrow' },
        { sign: 'music', words: 62, end: 'arrow' },
        { sign: 'app', words: 88, end: 'arrow', mark: 'pressed' },
        { sign: 'places', words: 70, end: 'arrow' },
      ]}
    />
  </SettingsPage>
);
