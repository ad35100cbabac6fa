import type { FoundParams } from '@/navigation/routes';

/** What the page is to do besides showing the feed. */
export function homeParams(params: FoundParams<'Home'> = {}) {
  const { extraFunctions, showPhotoApproveWarning } = params;
  const asked: unknown[] = Array.isArray(extraFunctions) ? extraFunctions : [];
  return {
    isWriting: asked.includes('shareUpdateFocus'),
    isSuggestingAnew: asked.includes('refreshHomeSearch'),
    hasNewPhotos: showPhotoApproveWarning === true,
  };
}
