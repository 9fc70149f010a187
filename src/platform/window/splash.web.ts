// A browser shows no boot picture.
export const keepSplash = (): void => undefined;

export const hideSplash = (): void => undefined;
