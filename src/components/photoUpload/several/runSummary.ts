/*
 * Turns the processed photos into a closing sentence and a flag that picks the picture beside it.
 */
import type { UploadRun } from './useUploadRun';

/** How a run has ended, in words. */
export function runSummary({ processed }: UploadRun): { text: string; isFailure: boolean } {
  const failed = processed.filter(({ processingStatus }) => processingStatus === 'failed').length;
  // With 1 of 3 failed, the text names the 1 but isFailure stays false.
  if (failed === processed.length) return { text: 'Fotoğraflar yüklenemedi.', isFailure: true };
  return {
    text:
      failed > 0
        ? `Yükleme tamamlandı. (${failed} fotoğraf yüklenemedi)`
        : 'Yükleme başarıyla tamamlandı.',
    isFailure: false,
  };
}
