/** Each once, where it stands first; those that are missing are left out. */
export const unique = <Id>(ids: (Id | undefined)[]) => [...new Set(ids)].filter((id) => id !== undefined) as Id[];
