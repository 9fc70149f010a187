/*
 * Shows the editor for one part of the student's own profile, picked by the `type` in the route.
 * `askForCurrent` goes through `useLoad`, and the editor appears once the store holds a student
 * with an id. Until then the load status stands there with a way to retry. A type without an
 * editor is shown as plain text.
 */
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useBottomPadding } from '#/core/navigation/navigateTo';
import type { ScreenProps } from '#/core/navigation/routes';
import { useNameInHeader } from '#/core/navigation/useNameInHeader';
import { useLoad } from '#/core/useLoad';
import { askForCurrent } from '../../actions';
import { EditBoardsView } from '../components/EditBoardsView';
import { EditCoursesView } from '../components/EditCoursesView';
import { EditPortfolioView } from '../components/EditPortfolioView';
import { EditProfileForm } from '../components/EditProfileForm';

/**
 * The keys are the values that `type` may have in the route, so renaming one breaks the calls that
 * open it. Every editor here has to take `paddingBottom`.
 */
const EDITORS = {
  zelProfile: EditProfileForm,
  zelBoards: EditBoardsView,
  zelCourses: EditCoursesView,
  zelPortfolio: EditPortfolioView,
};

/**
 * `hasOwn` refuses inherited names such as "toString", which `in` would accept and the lookup
 * would then return as an editor.
 */
const isKnown = (type: string): type is keyof typeof EDITORS => Object.hasOwn(EDITORS, type);

/** Everything of the own profile that can be changed, one kind at a time. */
export function EditProfileScreen({ route, navigation }: ScreenProps<'EditProfile'>) {
  const { type } = route.params;
  const { useScreenPadding, addedPadding } = useBottomPadding(navigation);
  const { id, fullName } = useAppSelector((state) => state.user.current);
  // The record of the app's start may be old by now: students change their profile on other phones too.
  const { state, load } = useLoad('', askForCurrent, Boolean(id));
  useNameInHeader(fullName);
  const Editor = isKnown(type) ? EDITORS[type] : null;

  return (
    <ScreenContainer paddingHorizontal={0} bottomPadding={useScreenPadding}>
      {!Editor ? (
        <CustomText>{type}</CustomText>
      ) : id ? (
        <Editor paddingBottom={addedPadding} />
      ) : (
        <LoadStatus state={state} onRetry={load} />
      )}
    </ScreenContainer>
  );
}
