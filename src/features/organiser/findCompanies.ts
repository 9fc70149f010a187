import { apiClient } from '#/core/requests/apiClient';
import { listOf } from '#/core/requests/listOf';
import { url } from '#/core/requests/url';
import type { CompanySummary } from '#/features/feed/types';

export async function findCompanies(text: string) {
  const { data } = await apiClient.get<CompanySummary[] | ''>(url`/api/search/company/?q=${text}&page=0&size=40`);
  return listOf<CompanySummary>(data);
}
