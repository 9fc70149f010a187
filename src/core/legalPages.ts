import { settings } from '#/platform/settings';

export const TERMS_URL = `${settings.webHost}/anvandarvillkor?disableHeader=1`;
export const PRIVACY_URL = `${settings.webHost}/privacy?disableHeader=1`;
