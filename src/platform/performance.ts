/*
 * Times a request with Firebase Performance when the settings turn it on; otherwise callers get a
 * metric whose `stop` does nothing, so they needn't check.
 */
import { getPerformance, httpMetric } from '@react-native-firebase/perf';
import { settings } from './settings';

type Method = Parameters<typeof httpMetric>[2];
export type RunningHttpMetric = {
  stop: (status: number, attributes: Record<string, string>) => void;
};
const off: RunningHttpMetric = { stop: () => {} };

/** Measures one request; the address must come without secrets. */
export function startHttpMetric(url: string, method: string): RunningHttpMetric {
  if (!settings.firebase) return off;
  const metric = httpMetric(getPerformance(), url, method.toUpperCase() as Method);
  metric.start();
  return {
    stop: (status, attributes) => {
      // Status and attributes must be set before `stop`, which closes the metric.
      metric.setHttpResponseCode(status);
      for (const [name, value] of Object.entries(attributes)) metric.putAttribute(name, value);
      metric.stop();
    },
  };
}
