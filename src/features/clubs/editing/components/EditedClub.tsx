import { FormFrame } from '#/components/containers/FormFrame';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { useAppSelector } from '#/core/hooks';
import type { Ask } from '#/core/requests/askTogether';
import { ZelClubActions } from '#/features/clubs/actions';
import { FreshForm } from '#/features/organiser/components/FreshForm';
import { useOrganiserForm } from '#/features/organiser/useOrganiserForm';
import { useTranslation } from '#/i18n';
import { formatClubValues, getClubDefaultValues, getClubValidationSchema } from '../clubForm';
import { EditClubView } from './EditClubView';

interface Props {
  zelClubId: number;
  onClose: () => void;
}

const askForClub =
  (zelClubId: number): Ask =>
  (cb) =>
    ZelClubActions.onGetZelClubRequest({ zelClubId }, cb);

export const EditedClub = (props: Props) => (
  <FreshForm title="zelClub" ask={askForClub(props.zelClubId)} onClose={props.onClose}>
    <Form {...props} />
  </FreshForm>
);

function Form({ zelClubId, onClose }: Props) {
  const { t } = useTranslation();
  const club = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]);
  const { control, defaults, frame } = useOrganiserForm({
    schema: getClubValidationSchema(t),
    getDefaults: () => getClubDefaultValues({ club }),
    request: ZelClubActions.onUpdateZelClubRequest,
    format: (values) => ({ ...formatClubValues({ values }), zelClubId }),
    onDone: onClose,
    failure: t('zelClub.editZelClub.errorMessageEdit'),
    refresh: askForClub(zelClubId),
  });
  const publishes = useFieldValue(control, 'visible') && !defaults.visible;
  return (
    <FormFrame
      darkMode
      topTitle={t('general.actions.change')}
      title="zelClub"
      submitText={t(publishes ? 'general.actions.publish' : 'general.actions.save')}
      {...frame}
      onClose={onClose}
    >
      <EditClubView isEdit control={control} defaultValues={defaults} />
    </FormFrame>
  );
}
