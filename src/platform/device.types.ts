/** The two platforms that the server tells apart. */
export type AppPlatform = 'ios' | 'android';
