/*
 * Draws eight app signs in rows of four, with a frame and a finger on the settings.
 */
import { G, Rect } from '@/platform/svg';
import { SettingsPage } from './SettingsPage';
import { SettingsSign, type SignName } from './SettingsSign';
import { Touch } from './Touch';

/**
 * The order decides the places. The frame follows 'settings' wherever it stands, but the finger
 * has fixed coordinates and fits only index 5.
 */
const apps: readonly SignName[] = [
  'message',
  'photos',
  'camera',
  'music',
  'places',
  'settings',
  'person',
  'app',
];

/** A phone's apps; its settings are pressed. */
export const OpenSettingsPicture = () => (
  <SettingsPage>
    {apps.map((name, index) => {
      // Index 5 is column 1 of row 1, so x is 48 + 74 = 122 and y is 44 + 84 = 128.
      const x = 48 + (index % 4) * 74;
      const y = 44 + Math.floor(index / 4) * 84;
      return (
        <G key={name}>
          {name === 'settings' && (
            <Rect
              x={x - 29}
              y={y - 29}
              width="58"
              height="58"
              rx="16"
              stroke="#FF427A"
              strokeWidth="2.5"
            />
          )}
          <SettingsSign name={name} x={x} y={y} size={48} />
          <Rect x={x - 17} y={y + 35} width="34" height="6" rx="3" fill="#C3C7D3" />
        </G>
      );
    })}
    <Touch x={132} y={140} />
  </SettingsPage>
);
