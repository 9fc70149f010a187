import type { ComponentType } from 'react';

// The browser's console is where a developer looks.
export const initCrashReports = (): void => undefined;

export const withCrashReports = <Props extends Record<string, unknown>>(Root: ComponentType<Props>) => Root;

export const tagUser = (_id?: number): void => undefined;

export const reportError = (error: unknown): void => {
  console.error(error);
};
