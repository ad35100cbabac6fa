/*
 * Runs the clean-up of picked photos against a mocked picker and counts its removals, by Android
 * version and storage permission.
 */
import { PermissionsAndroid, Platform } from 'react-native';
import ImageCropPicker from 'react-native-image-crop-picker';

jest.mock('react-native-image-crop-picker', () => ({
  __esModule: true,
  default: { clean: jest.fn(), cleanSingle: jest.fn() },
}));
const { clearPickedPhotos } = jest.requireActual<typeof import('./pickedPhotos')>('./pickedPhotos');

// Three removals are one for each of the two folders plus the final `clean`; zero means it
// returned before the first. Version 34 gets three without permission because anything above 29
// skips the check.
test.each([
  [29, false, 0],
  [29, true, 3],
  [34, false, 3],
])(
  'Android %i asks nobody for the storage just to clean it up (allowed: %s)',
  async (version, isAllowed, removals) => {
    jest.replaceProperty(Platform, 'OS', 'android');
    jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
    jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(isAllowed);
    const { clean, cleanSingle } = jest.mocked(ImageCropPicker);
    // Whoever has picked none has no such folder.
    cleanSingle.mockReset().mockRejectedValue(new Error('File does not exist'));
    // The mocks are shared by all rows, so the calls of the row before have to be dropped or the
    // count would add up.
    clean.mockReset().mockResolvedValue();
    await clearPickedPhotos();
    expect(cleanSingle.mock.calls.length + clean.mock.calls.length).toBe(removals);
    jest.restoreAllMocks();
  },
);
