import type { SearchResultDTO } from '../types';

/** Each kind has numbers of its own. */
export const keyOf = ({ id, entityType }: SearchResultDTO) => `${id}-${entityType}`;
