import { GrowthBook } from '@growthbook/growthbook-react';
import { AppState } from 'react-native';
import { settings } from '../settings';

export type ViewedExperiment = { experimentKey: string; variationKey: string };
let onExperiment: (viewed: ViewedExperiment) => void = () => {};

const client = new GrowthBook({
  ...settings.growthbook,
  enableDevMode: true,
  trackingCallback: (experiment, result) =>
    onExperiment({ experimentKey: experiment.key, variationKey: result.key }),
});

const pauseAfterFailure = 30_000;
let isStarted = false;

async function load(): Promise<void> {
  const { success } = await client.init();
  if (!success) setTimeout(() => void load(), pauseAfterFailure);
}

/** The one remote feature-flag client; without an address and a key every flag has its fallback value. */
export const growthbook = {
  setExperimentListener(listener: (viewed: ViewedExperiment) => void) {
    onExperiment = listener;
  },
  setAttributes: (attributes: Record<string, unknown>) => {
    client.setAttributes(attributes).catch(() => {});
  },
  /** Phones can't be told of changes: the flags are asked for whenever the app comes to the front. */
  start() {
    const { apiHost, clientKey } = settings.growthbook;
    if (!apiHost || !clientKey || isStarted) return;
    isStarted = true;
    void load();
    AppState.addEventListener('change', (state) => {
      if (state === 'active') client.refreshFeatures().catch(() => {});
    });
  },
  getText: (flag: string, fallback: string): string => {
    const value: unknown = client.getFeatureValue(flag, fallback);
    return typeof value === 'string' ? value : fallback;
  },
  /** Tells of every change of a flag; gives the operation that stops it. */
  onChange(listener: () => void): () => void {
    client.setRenderer(listener);
    return () => client.setRenderer(() => {});
  },
};
