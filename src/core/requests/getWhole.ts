import type { Page } from '../usePages';
import { type ApiResponse, apiClient } from './apiClient';
import { listOf } from './listOf';

/** All of a list that the service gives in pages, however many they are. */
export async function getWhole<Item>(path: string, options?: { signal: AbortSignal }): Promise<ApiResponse<Item[]>> {
  const items: Item[] = [];
  for (let page = 0; ; page++) {
    const address = `${path}${path.includes('?') ? '&' : '?'}page=${page}`;
    const { status, data } = await apiClient.get<Page<Item>>(address, options);
    items.push(...listOf(data?.content));
    if (data?.last !== false) return { status, data: items };
  }
}
