import { QuillhavenAPIInstance } from '@/api/QuillhavenAPISetup';
import { changePersisted } from '@/store/changePersisted';
import { store } from '@/store/store';

/** The bearer of every later call, kept in secure storage for the next start. */
export function SaveJWT(token = ''): void {
  QuillhavenAPIInstance.changeAccessToken(token);
  changePersisted({ jwt: token });
}
export const ClearJWT = () => SaveJWT('');
export const GetJWT = () => store.getState().persisted.jwt;
