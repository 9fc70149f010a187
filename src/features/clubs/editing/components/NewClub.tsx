import { FormFrame } from '#/components/containers/FormFrame';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { useAppSelector } from '#/core/hooks';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { ZelClubActions } from '#/features/clubs/actions';
import { idOf } from '#/features/clubs/clubRecords';
import { useOrganiserForm } from '#/features/organiser/useOrganiserForm';
import { useTranslation } from '#/i18n';
import { formatClubValues, getClubDefaultValues, getClubValidationSchema } from '../clubForm';
import { EditClubView } from './EditClubView';

interface Props {
  parentZelClubId?: number;
  onClose: () => void;
}

export function NewClub({ parentZelClubId, onClose }: Props) {
  const { t } = useTranslation();
  const push = usePushOnce();
  const currentUser = useAppSelector(({ user }) => user.current);
  const parent = useAppSelector(({ zelClub }) => zelClub.items[parentZelClubId ?? 0]);
  const { control, defaults, frame } = useOrganiserForm({
    schema: getClubValidationSchema(t),
    getDefaults: () => getClubDefaultValues({ currentUser, parentMembersExclusive: parent?.membersExclusive }),
    request: ZelClubActions.onCreateZelClubRequest,
    format: (values) => ({ ...formatClubValues({ values }), parentZelClubId }),
    onDone: (club) => {
      onClose();
      const zelClubId = club && idOf(club);
      if (zelClubId) push('ZelClub', { name: club.zelClubName, zelClubId });
    },
    failure: t('zelClub.editZelClub.errorMessageCreate'),
  });
  const publishes = useFieldValue(control, 'visible');
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.create')}
      title="zelClub"
      submitText={t(publishes ? 'general.actions.publish' : 'general.actions.create')}
      {...frame}
      onClose={onClose}
    >
      <EditClubView isEdit={false} control={control} defaultValues={defaults} />
    </FormFrame>
  );
}
