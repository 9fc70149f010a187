import type { AppPlatform } from './device.types';

// The server knows phones only.
export const appPlatform: AppPlatform = 'android';

export const manufacturer: string | null = null;

export const deviceLanguage = (): string => (navigator.language || 'sv').slice(0, 2);

/** Screen readers and the browser's translator go by what the page says of itself. */
export function tellTextLanguage(language: string): void {
  document.documentElement.lang = language;
}
