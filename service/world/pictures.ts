/** One picture in the sizes that the app asks for. */
export const sized = (address: string) => ({ small: address, medium: address, large: address, default: address });

export const drawn = (kind: string, id: number) => sized(`/media/${kind}/${id}.svg`);
