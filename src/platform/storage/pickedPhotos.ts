import { applicationId } from 'expo-application';
import { PermissionsAndroid, Platform } from 'react-native';
import ImageCropPicker from 'react-native-image-crop-picker';
import { isAndroid } from '../platform';

/** The last version on which the picker needs the shared storage, and asks for it even to clean up. */
const android10 = 29;
const mayWrite = () =>
  Number(Platform.Version) > android10 ||
  PermissionsAndroid.check('android.permission.WRITE_EXTERNAL_STORAGE');

/** Of Android's picker: what it has made smaller or taken, and the originals, which tell where they were taken. */
const folders = ['files/Pictures', 'cache/temp'];

/** Nothing there to remove is a failure for the picker. */
const ignore = () => {};

/**
 * Removes the copies that the picker makes of every photo that is taken or chosen. It never does so itself, and up
 * to Android 10 they lie where other apps can read them.
 */
export async function clearPickedPhotos(): Promise<void> {
  if (isAndroid()) {
    // Whoever hasn't allowed it has never picked any.
    if (!(await mayWrite())) return;
    for (const folder of folders)
      await ImageCropPicker.cleanSingle(`/sdcard/Android/data/${applicationId}/${folder}`).catch(
        ignore,
      );
  }
  await ImageCropPicker.clean().catch(ignore);
}
