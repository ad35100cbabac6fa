/*
 * Holds down how the phone's picker combines camera and cropping page on each system. The native
 * module is replaced by mocks, and both tests take the same photo through `takePhoto`, so they
 * differ only in the platform and in what the mocks answer. Leaving the cropping page has to reach
 * the caller as a failure on both.
 */
import { Platform } from 'react-native';
import ImageCropPicker from 'react-native-image-crop-picker';
import { pickerFailures, pickPhoto } from './photoPicker';

jest.mock('react-native-image-crop-picker', () => ({
  __esModule: true,
  default: { openCamera: jest.fn(), openCropper: jest.fn(), openPicker: jest.fn() },
}));
const { openCamera, openCropper } = jest.mocked(ImageCropPicker);

const takePhoto = () =>
  pickPhoto(
    {
      source: 'camera',
      cut: { width: 1080, height: 1650, isFree: false },
      texts: { title: 'Cut', cancel: 'Back', choose: 'Take', loading: 'Loading' },
    },
    async () => null,
  );
/**
 * Compared by identity below: the picker's error must arrive unwrapped, with its code.
 */
const left = Object.assign(new Error(), { code: pickerFailures.userCancelled });

test('an iPhone cuts a photo that was just taken on a page of its own, which can be left', async () => {
  // As in its native half: with the cropping page inside, leaving that answers nothing at all.
  openCamera.mockImplementation((options) =>
    'cropping' in options
      ? new Promise(() => {})
      : Promise.resolve({ path: '/taken.jpg' } as never),
  );
  openCropper.mockRejectedValueOnce(left);
  await expect(takePhoto()).rejects.toBe(left);

  openCropper.mockResolvedValueOnce({ path: '/cut.jpg', mime: 'image/jpeg' } as never);
  expect((await takePhoto()).path).toBe('file:///cut.jpg');
  expect(openCropper).toHaveBeenLastCalledWith(
    expect.objectContaining({ path: '/taken.jpg', width: 1080, cropperCancelText: 'Back' }),
  );
});

test('on Android the camera brings its own cropping page', async () => {
  // The picker asks for the platform at each call, so replacing it after the import is enough.
  jest.replaceProperty(Platform, 'OS', 'android');
  // Drops the calls of the test above, which would otherwise count in the last check.
  openCropper.mockClear();
  openCamera.mockRejectedValueOnce(left);
  await expect(takePhoto()).rejects.toBe(left);
  expect(openCamera.mock.lastCall?.[0]).toMatchObject({ cropping: true });
  expect(openCropper).not.toHaveBeenCalled();
  jest.restoreAllMocks();
});
