import { getPerformance, httpMetric } from '@react-native-firebase/perf';
import { settings } from '../settings';

type Method = Parameters<typeof httpMetric>[2];
export type RunningHttpMetric = {
  stop: (status: number, attributes: Record<string, string>) => void;
};
const off: RunningHttpMetric = { stop: () => {} };

/** Measures one request to the server; its path must come without secrets. */
export function startHttpMetric(path: string, method: string): RunningHttpMetric {
  if (!settings.firebase) return off;
  // Addresses without a host are dropped by the service.
  const metric = httpMetric(
    getPerformance(),
    settings.apiBaseUrl + path,
    method.toUpperCase() as Method,
  );
  metric.start();
  return {
    stop: (status, { contentType = '', ...attributes }) => {
      metric.setHttpResponseCode(status);
      metric.setResponseContentType(contentType);
      for (const [name, value] of Object.entries(attributes)) metric.putAttribute(name, value);
      metric.stop();
    },
  };
}
