/** Phones press links by themselves. */
export const linkKeys: object = {};
