import { QuillhavenAPIInstance } from './QuillhavenAPISetup';

/** How screens call the backend: `api.swipe.post.SwipeRight(pointer)`. */
export const { api } = QuillhavenAPIInstance;
