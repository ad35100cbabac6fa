import { useSyncExternalStore } from 'react';
import { onWindowChange, windowSize } from './windowSize';

const read = () => windowSize().width;

/** The window's width. Unlike the window's size it draws nothing a second time when a view appears. */
export const useWindowWidth = () => useSyncExternalStore(onWindowChange, read);
