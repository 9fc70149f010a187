/** Whole kronor, in both languages alike. */
export const priceText = (price: number | string | null | undefined) => `${price ?? 0} SEK`;
