import { useState } from 'react';
import { QuillhavenError } from '@/api/errors';
import { useOneRequest } from '@/components/user-interface/useOneRequest';
import { Language } from '@/localization/Language';
import { showNotice } from '@/localization/showNotice';
import { useOwnBack } from '@/navigation/useOwnBack';
import { type Complained, type Complaint, kinds, missingIn } from './complaint';

/** What the member complains of, and what became of it once it is sent. */
export function useComplaint(kind: keyof typeof kinds, about: Complained) {
  const [complaint, setComplaint] = useState<Complaint>({ reason: 0, text: '', isBlocking: false });
  const [result, setResult] = useState<{ isDone: boolean; text: string }>();
  const { running, run } = useOneRequest<'send'>();

  function sendTheReport() {
    const missing = missingIn(complaint);
    if (missing) {
      showNotice(Language('ui_error'), Language(missing));
      return;
    }
    run('send', async () => {
      try {
        setResult({ isDone: true, text: await kinds[kind].send(about, complaint) });
      } catch (failure) {
        setResult({
          isDone: false,
          text: failure instanceof QuillhavenError ? failure.errorMessage : '',
        });
        throw failure;
      }
    });
  }

  // What didn't arrive is still in the form: the way back leads there, not out of it.
  const backToForm = () => setResult(undefined);
  useOwnBack(result?.isDone === false, backToForm);

  return {
    complaint,
    change: (part: Partial<Complaint>) => setComplaint((held) => ({ ...held, ...part })),
    isSending: running !== undefined,
    sendTheReport,
    result,
    backToForm,
  };
}
