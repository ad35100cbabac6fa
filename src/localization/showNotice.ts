import { showAlert } from '@/platform/screen/dialogs';
import { Language } from './Language';

/** An alert that the member only acknowledges. */
export const showNotice = (title: string, message?: string): void =>
  showAlert({ title, message, buttons: [{ text: Language('ui_ok'), style: 'cancel' }] });
