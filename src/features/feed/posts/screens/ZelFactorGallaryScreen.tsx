import { shallowEqual } from 'react-redux';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { inspirationCollectionListSelector } from '#/core/selectors';
import { useLoad } from '#/core/useLoad';
import { CompanyActions } from '#/features/education/actions';
import { BoardTabs } from '../components/BoardTabs';

/** What an employer shows of itself. */
export function ZelFactorGallaryScreen({ route }: ScreenProps<'ZelFactorGallaryScreen'>) {
  const { companyId, initialCollectionId } = route.params;
  const collectionIdList = useAppSelector(
    ({ company }) => company.list[companyId]?.inspirationCollections?.map(({ id }) => id),
    shallowEqual,
  );
  const boards = useAppSelector((state) => inspirationCollectionListSelector(state, { collectionIdList }));
  // Whoever comes from the employer's page has them already.
  const { state, load } = useLoad(boards.length === 0 ? String(companyId) : null, (cb) =>
    CompanyActions.onGetCompanyRequest({ companyId }, cb),
  );
  return (
    <BoardTabs companyGallary boards={boards} initialCollectionId={initialCollectionId} state={state} onRetry={load} />
  );
}
