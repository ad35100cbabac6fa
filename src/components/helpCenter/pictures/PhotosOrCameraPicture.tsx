import { SettingsPage } from './SettingsPage';
import { SettingsRows } from './SettingsRows';

/** What apps may use: the photos and the camera are marked. */
export const PhotosOrCameraPicture = () => (
  <SettingsPage>
    <SettingsRows
      rows={[
        { sign: 'places', words: 90, end: 'arrow' },
        { sign: 'photos', words: 78, end: 'arrow', mark: 'framed' },
        { sign: 'camera', words: 66, end: 'arrow', mark: 'framed' },
        { sign: 'person', words: 74, end: 'arrow' },
      ]}
    />
  </SettingsPage>
);
