/*
 * Checks when the photo area tells its parent that the first photo is there. A photo known
 * beforehand settles first, then the profile arrives with the same address, none, or a different
 * one.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Provider } from 'react-redux';
import { providedStore } from '@/store/store';
import { type UserObject, userOf } from '../record/UserModels';
import { ProfilePhotoArea } from './ProfilePhotoArea';

const known = { name: 'Mehmet', profilePictureUrl: 'known.jpg' };
const profileWith = (url: string) =>
  userOf({
    pictures: [url, 'known.jpg'].map((address, index) => ({
      picture_id: index + 1,
      url: address,
      thumbnail: address,
      caption: '',
    })),
  });
/**
 * Calls onLoad on the image with this source by hand; if no such image is drawn, nothing happens.
 */
const settle = (address: string) =>
  act(() =>
    screen
      .UNSAFE_getAllByType(Image)
      .find(({ props }) => props.source === address)
      ?.props.onLoad?.({}),
  );

test.each([
  ['had come before the profile', 'known.jpg', true],
  ['has no address', '', true],
  ['comes later', 'large.jpg', false],
])('the other photos follow a first one that %s', (_, address, isAtOnce) => {
  const follow = jest.fn();
  const area = (profile: UserObject | null) => (
    <Provider store={providedStore}>
      <ProfilePhotoArea
        profile={profile}
        refreshFunction={() => {}}
        prefetchedData={known}
        isFirstPictureLoaded={false}
        setIsFirstPictureLoaded={follow}
      />
    </Provider>
  );
  const { rerender } = render(area(null));
  settle('known.jpg');
  // Without a profile it isn't known yet whether this photo is the first one.
  expect(follow).not.toHaveBeenCalled();
  rerender(area(profileWith(address)));
  // In the first two cases the profile's arrival is enough; large.jpg has to settle itself on the
  // next line.
  expect(follow.mock.calls.length > 0).toBe(isAtOnce);
  settle(address);
  expect(follow).toHaveBeenCalledWith(true);
});
