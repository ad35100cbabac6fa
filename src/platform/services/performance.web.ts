/*
 * Browser counterpart of performance measuring: it measures nothing and only notes calls for a
 * test through `askOutside`.
 */
import type * as phone from './performance';
import { askOutside } from './recorder';

export const startPerformance: typeof phone.startPerformance = () =>
  askOutside('performance.start', [], undefined);

/**
 * Creating the metric leaves no note; only `stop` does, with url and method put before status and
 * attributes.
 */
export const startHttpMetric: typeof phone.startHttpMetric = (url, method) => ({
  stop: (status, attributes) =>
    askOutside('performance.http', [url, method, status, attributes], undefined),
});
