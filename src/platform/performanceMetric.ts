/*
 * Times HTTP requests with Firebase Performance: a metric runs from its creation until the
 * caller's stop, which first adds what is known of the response.
 */
import { getApp } from '@react-native-firebase/app';
import * as service from '@react-native-firebase/perf';

export type HttpMethod = 'GET' | 'POST' | 'PUT' | 'DELETE';

export interface HttpMetric {
  stop(status?: number, contentType?: string): void;
}

export function startPerformanceCollection() {
  service.initializePerformance(getApp(), { dataCollectionEnabled: true });
}

export function startHttpMetric(url: string, method: HttpMethod): HttpMetric {
  const metric = service.httpMetric(service.getPerformance(), url, method);
  metric.start();
  return {
    stop(status, contentType) {
      // Without a response both may be left out, and the metric still ends.
      if (status !== undefined) metric.setHttpResponseCode(status);
      if (contentType !== undefined) metric.setResponseContentType(contentType);
      metric.stop();
    },
  };
}
