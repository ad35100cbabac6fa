import { useEffect, useRef, useState } from 'react';
import { photoUploaded } from '@/analytics/milestones';
import { api } from '@/api/api';
import { PostLoginDataChange } from '@/member/postLogin';
import { fileOf, watchOwnPhotos } from '../upload/uploadPhoto';
import type { ChosenPhoto } from './selection';

type ProcessedPhoto = ChosenPhoto & { processingStatus: 'done' | 'failed' };

/** Photos on their way into the profile, one after the other. */
export type UploadRun = {
  waiting: readonly ChosenPhoto[];
  /** The one that is going up. */
  current?: ChosenPhoto;
  /** In the order of the answers. */
  processed: readonly ProcessedPhoto[];
};

async function upload(photo: ChosenPhoto) {
  const wasDone = await watchOwnPhotos()();
  if ('photoUrl' in photo)
    return api.pictures.post.MePhotosUrl(photo.photoUrl, photo.type, wasDone);
  const name = photo.photoFile.filename || 'photo.jpg';
  return api.pictures.post.MePhotos({ ...fileOf(photo.photoFile), name }, wasDone);
}

export function useUploadRun() {
  const [run, setRun] = useState<UploadRun>();
  /** Names the run whose answers still count. */
  const valid = useRef(0);
  const isRunning = useRef(false);
  useEffect(
    () => () => {
      valid.current += 1;
    },
    [],
  );

  async function start(selection: readonly ChosenPhoto[]) {
    if (isRunning.current) return;
    isRunning.current = true;
    valid.current += 1;
    const own = valid.current;
    const processed: ProcessedPhoto[] = [];
    for (const [index, current] of selection.entries()) {
      setRun({ waiting: selection.slice(index + 1), current, processed: [...processed] });
      // A call that failed has said why; the next photo may be luckier.
      const isDone = await upload(current).catch(() => false);
      if (own !== valid.current) return;
      if (isDone) photoUploaded({ countOfPhotos: 1 });
      processed.push({ ...current, processingStatus: isDone ? 'done' : 'failed' });
    }
    isRunning.current = false;
    setRun({ waiting: [], processed });
    const actionCount = processed.filter(
      ({ processingStatus }) => processingStatus === 'done',
    ).length;
    void PostLoginDataChange({ actionType: 'photoUploadSucceed', actionCount });
  }

  return {
    run,
    start,
    /** Ends the run; gives the photos that were still waiting. */
    stop(): readonly ChosenPhoto[] {
      valid.current += 1;
      isRunning.current = false;
      setRun(undefined);
      return run?.waiting ?? [];
    },
  };
}
