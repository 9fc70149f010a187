/*
 * Fetches an employer with its boards, or a single post of an employer, by id. The actions tie
 * each request to its success and its failure, and the workers hold the calls that carry the two
 * requests out.
 */
import { failure, request, success } from '#/core/actions';
import { COMPANY } from '#/core/actionTypes';
import { apiClient } from '#/core/apiClient';
import { url } from '#/core/url';
import { workers } from '#/core/workers';
import type { CompanyPostDTO, InspirationCollectionDTO } from '../types';

/**
 * Number or text will do, as the id only goes into the path.
 */
type CompanyId = { companyId: number | string };
type CompanyPostId = { companyPostId: number | string };
type CompanyWithBoards = { id: number; inspirationCollections?: InspirationCollectionDTO[] };

/** What a link can lead to before the employer's own page has been open. */
export const CompanyActions = {
  onGetCompanyRequest: request<CompanyId, CompanyWithBoards>(COMPANY.GET_REQUEST),
  onGetCompanySuccess: success<CompanyWithBoards, CompanyId>(COMPANY.GET_SUCCESS),
  onGetCompanyFailure: failure<CompanyId>(COMPANY.GET_FAILURE),

  onGetCompanyPostRequest: request<CompanyPostId, CompanyPostDTO>(COMPANY.GET_POST_REQUEST),
  onGetCompanyPostSuccess: success<CompanyPostDTO, CompanyPostId>(COMPANY.GET_POST_SUCCESS),
  onGetCompanyPostFailure: failure<CompanyPostId>(COMPANY.GET_POST_FAILURE),
};

/**
 * Only the requests have a worker here; successes and failures are outcomes.
 */
export const companyWorkers = workers(CompanyActions, {
  // The signal is handed on so that an abort can reach the fetch.
  onGetCompanyRequest: ({ companyId }, { signal }) =>
    apiClient.get<CompanyWithBoards>(url`/api/company/${companyId}`, { signal }),
  onGetCompanyPostRequest: ({ companyPostId }, { signal }) =>
    apiClient.get<CompanyPostDTO>(url`/api/companyPost/${companyPostId}`, { signal }),
});
