/*
 * Builds the browser's settings, with the page's own origin as `webHost`.
 */
import { buildSettings } from './buildSettings';

export const settings = buildSettings({ serviceOrigin: '', webHost: globalThis.location?.origin ?? '' });
