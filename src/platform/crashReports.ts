import * as Sentry from '@sentry/react-native';
import type { ComponentType } from 'react';
import { settings } from './settings';

const withoutQuery = (url: unknown) => (typeof url === 'string' ? url.split('?')[0] : url);

/** Does nothing in a build without an address for its reports. */
export function initCrashReports(): void {
  if (!settings.crashReportsDsn) {
    return;
  }
  Sentry.init({
    dsn: settings.crashReportsDsn,
    environment: 'PROD',
    tracesSampleRate: 0.25,
    enableAutoPerformanceTracing: true,
    enableWatchdogTerminationTracking: false,
    // The iPhone's own notes of requests have their whole addresses.
    enableNetworkBreadcrumbs: false,
    integrations: [
      // The socket's address carries the sign-in token, and Stripe's the payment's key.
      Sentry.reactNativeTracingIntegration({
        shouldCreateSpanForRequest: (url) => !/(token|client_secret)=/.test(url),
      }),
    ],
    beforeBreadcrumb: (crumb) =>
      crumb.data?.url ? { ...crumb, data: { ...crumb.data, url: withoutQuery(crumb.data.url) } } : crumb,
  });
}

export const withCrashReports = <Props extends Record<string, unknown>>(Root: ComponentType<Props>) =>
  Sentry.wrap(Root) as ComponentType<Props>;

/** Says in the reports who uses the app. Without an id nobody does: the last student has signed out. */
export const tagUser = (id?: number): void => {
  Sentry.setTag('userId', String(id ?? ''));
};

export const reportError = (error: unknown): void => {
  Sentry.captureException(error);
};
