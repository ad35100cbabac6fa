import type { TextKey } from '@/localization/Language';
import { LoadFailed } from './LoadFailed';
import { LoadingArea } from './LoadingArea';

type Props = {
  /** Begins the names of both: `…_loading_area`, `…_load_failed`. */
  testID: string;
  /** What `useRecord` gives. */
  of: { phase: 'loading' | 'failed' | 'loaded'; error?: unknown; reload: () => unknown };
  /** Says what has happened where the usual words don't fit. */
  text?: TextKey;
};

/** Stands in the place of a record until it is there: the spinner, or the failure with "try again". */
export function NotLoaded({ testID, of: { phase, error, reload }, text }: Props) {
  if (phase === 'loading') return <LoadingArea testID={`${testID}_loading_area`} />;
  if (phase === 'loaded') return null;
  return (
    <LoadFailed
      testID={`${testID}_load_failed`}
      text={text}
      error={error}
      onTryAgain={() => reload()}
    />
  );
}
