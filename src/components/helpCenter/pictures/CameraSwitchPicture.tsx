import { SettingsPage } from './SettingsPage';
import { SettingsRows } from './SettingsRows';

/** The apps that want to use the camera; this one is switched on. */
export const CameraSwitchPicture = () => (
  <SettingsPage>
    <SettingsRows
      rows={[
        { sign: 'message', words: 84, end: 'off' },
        { sign: 'app', words: 88, end: 'on', mark: 'pressed' },
        { sign: 'music', words: 62, end: 'off' },
        { sign: 'places', words: 70, end: 'off' },
      ]}
    />
  </SettingsPage>
);
