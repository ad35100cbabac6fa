/** The page of all pieces, in the app's place where the build is to show it. */
export { GalleryPage as Root } from './gallery/GalleryPage';
