import { buildSettings } from './buildSettings';

/** A phone has no page address to fall back on, so an unconfigured build looks for the service on this machine. */
export const settings = buildSettings({ serviceOrigin: 'http://localhost:8080', webHost: 'http://localhost:8080' });
