import { SettingsPage } from './SettingsPage';
import { SettingsRows } from './SettingsRows';

/** What this app may do with the photos: reading and writing is ticked. */
export const AllPhotosPicture = () => (
  <SettingsPage>
    <SettingsRows
      rows={[
        { sign: 'app', words: 88 },
        { words: 52 },
        { words: 134, end: 'tick', mark: 'pressed' },
        { words: 96 },
      ]}
    />
  </SettingsPage>
);
