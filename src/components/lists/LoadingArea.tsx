import { LoadingIndicatorComp } from '@/components/user-interface/header/LoadingIndicatorComp';
import { TransitionView } from '@/platform/screen/TransitionView';

/** The spinner in the place of what is loaded for the first time. A quick answer comes before it shows. */
export function LoadingArea({ testID }: { testID: string }) {
  return (
    <TransitionView
      testID={testID}
      pose={{ opacity: 1 }}
      from={{ opacity: 0 }}
      delay={200}
      duration={200}
    >
      <LoadingIndicatorComp />
    </TransitionView>
  );
}
