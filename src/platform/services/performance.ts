import { settings } from '../settings';

type Library = typeof import('@react-native-firebase/perf');
/** Only where the service is switched on does the build hold the library's other half. */
const library = (): Library => require('@react-native-firebase/perf');

type Method = Parameters<Library['httpMetric']>[2];
export type RunningHttpMetric = {
  stop: (status: number, attributes: Record<string, string>) => void;
};
const off: RunningHttpMetric = { stop: () => {} };

/** The service collects nothing before. */
export function startPerformance(): void {
  if (settings.firebase) library().getPerformance().dataCollectionEnabled = true;
}

/** Measures one request to the server; its path must come without secrets. */
export function startHttpMetric(path: string, method: string): RunningHttpMetric {
  if (!settings.firebase) return off;
  const { getPerformance, httpMetric } = library();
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
