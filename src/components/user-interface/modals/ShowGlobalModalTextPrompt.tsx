import { Language } from '@/localization/Language';
import { GlobalModalTextPrompt } from './GlobalModalTextPrompt';
import { showModal } from './showGlobalModal';

/**
 * Asks for one line of text. `callback` gets it when it is long enough; `onClose` runs once whenever the prompt
 * closes, also right after that.
 */
export function ShowGlobalModalTextPrompt(
  isSecure = false,
  title: string | undefined,
  description: string | undefined,
  placeholder: string | undefined,
  defaultValue = '',
  callback: (text: string) => void,
  onClose: () => void,
  buttonText = Language('ios_help_page_continue_text'),
  minLength = 1,
): void {
  let isOpen = true;
  // The system's back closes it without asking the prompt, and a press may still come while it fades.
  const end = () => {
    if (!isOpen) return;
    isOpen = false;
    onClose();
  };
  const draw = (close: () => void) => (
    <GlobalModalTextPrompt
      isSecure={isSecure}
      title={title}
      description={description}
      placeholder={placeholder}
      defaultValue={defaultValue}
      buttonText={buttonText}
      minLength={minLength}
      callback={(text) => isOpen && callback(text)}
      hideMe={() => {
        end();
        close();
      }}
    />
  );
  showModal(title ?? '', draw, true, end);
}
