import type { Page } from '../usePages';
import { apiClient } from './apiClient';
import { listOf } from './listOf';

/** All of a list that the service gives in pages, however many they are. */
export async function getWhole<Item>(path: string, options?: { signal: AbortSignal }) {
  const items: Item[] = [];
  for (let page = 0; ; page++) {
    const address = `${path}${path.includes('?') ? '&' : '?'}page=${page}`;
    const { data, ...response } = await apiClient.get<Page<Item>>(address, options);
    items.push(...listOf(data?.content));
    if (data?.last !== false) return { ...response, data: items };
  }
}
