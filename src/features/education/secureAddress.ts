/** A homepage as employers write it: often without a scheme, or with one that no longer opens everywhere. */
export const secureAddress = (homepage: string) => `https://${homepage.trim().replace(/^https?:\/\//i, '')}`;
