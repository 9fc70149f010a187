import { valibotResolver } from '@hookform/resolvers/valibot';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CancelSubmitBar } from '#/components/buttons/CancelSubmitBar';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { FormDateInput } from '#/components/inputs/FormDateInput';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { WORK_EXPERIENCE_TYPES } from '#/core/constants';
import { pickerDate } from '#/core/dateTimeUtils';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { useRecordForm } from '#/core/useRecordForm';
import { useTranslation } from '#/i18n';
import { askForCurrent, MetadataActions } from '../../actions';
import type { WorkExperienceDTO } from '../../types';
import {
  type ExperienceForm,
  type ExperienceRequest,
  experienceDefaults,
  experienceSchema,
  isEmployed,
  toExperienceRequest,
} from '../experienceForm';
import { EmployerField } from './EmployerField';

interface Props {
  /** What is changed; without it the form is for a new experience. */
  experience?: WorkExperienceDTO;
  onSubmit: (experience: ExperienceRequest) => void;
  submitText: string;
  submitLoading: boolean;
  onCancel: () => void;
}

/** What a student did besides studying: where, what, and when. */
export function EditExperienceInfo({ experience, onSubmit, submitText, submitLoading, onCancel }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const areas = useAppSelector((state) => state.metadata.experience.list);
  const [today] = useState(() => pickerDate());
  // One that is gone by now is left for the service to refuse, so that nothing typed goes with it.
  const newest = useAppSelector(({ user }) => user.current.workExperiences?.find(({ id }) => id === experience?.id));
  const { control, submit, isAsking, isChanged } = useRecordForm<ExperienceForm>({
    resolver: valibotResolver(experienceSchema),
    getDefaults: () => experienceDefaults(newest ?? experience),
    refresh: experience && askForCurrent,
    rules: { switches: { employer: 'type', to: 'ongoing' }, choices: ['type'] },
    onSubmit: (form) => onSubmit(toExperienceRequest(form)),
    onFailed: tellFailure,
  });
  const type = useFieldValue(control, 'type');
  const from = useFieldValue(control, 'from');
  const isOngoing = useFieldValue(control, 'ongoing');

  useEffect(() => {
    dispatch(MetadataActions.onGetAllMetadataRequest());
  }, [dispatch]);
  const isSaving = submitLoading || isAsking;

  return (
    <>
      <LockedWhile isSaving={isSaving} style={styles.fields}>
        <FormTextInput
          control={control}
          name="role"
          darkMode
          header={t('userProfile.zelPortfolio.editExperienceInfo.roleHeader')}
          placeholder={t('userProfile.zelPortfolio.editExperienceInfo.rolePlaceholder')}
        />
        <FormSelectInput
          control={control}
          name="type"
          darkMode
          header={t('userProfile.zelPortfolio.editExperienceInfo.typeHeader')}
          placeholder={t('userProfile.zelPortfolio.editExperienceInfo.typePlaceholder')}
          slideUpHeader={t('userProfile.zelPortfolio.editExperienceInfo.typePlaceholder')}
          data={WORK_EXPERIENCE_TYPES.map(({ value, label }) => ({
            id: value,
            label: t.dynamic(`general.WORK_EXPERIENCE_TYPES.${value}`, label),
          }))}
        />
        {isEmployed(type) && <EmployerField control={control} />}
        <FormTextInput
          control={control}
          name="description"
          darkMode
          header={t('userProfile.zelPortfolio.editExperienceInfo.descriptionHeader')}
          placeholder={t('userProfile.zelPortfolio.editExperienceInfo.descriptionPlaceholder')}
        />
        <FormSelectInput
          control={control}
          name="hobbies"
          darkMode
          multiSelect
          allowEmpty
          header={t('userProfile.zelPortfolio.editExperienceInfo.hobbiesHeader')}
          placeholder={t('userProfile.zelPortfolio.editExperienceInfo.hobbiesPlaceholder')}
          slideUpHeader={t('userProfile.zelPortfolio.editExperienceInfo.hobbiesSliderHeader')}
          data={areas.map(({ metadataId, metadataName }) => ({
            id: metadataId,
            label: t.dynamic(`general.metadata.${metadataId}`, metadataName),
          }))}
        />
        <View style={styles.row}>
          <View style={styles.half}>
            <FormDateInput
              control={control}
              name="from"
              darkMode
              mode="date"
              header={t('userProfile.zelPortfolio.editExperienceInfo.dateFrom')}
              maximumDate={today}
            />
          </View>
          <View style={styles.half}>
            {!isOngoing && (
              <FormDateInput
                control={control}
                name="to"
                darkMode
                mode="date"
                header={t('userProfile.zelPortfolio.editExperienceInfo.dateTo')}
                minimumDate={from}
              />
            )}
          </View>
        </View>
        <FormSwitchInput
          control={control}
          name="ongoing"
          darkMode
          header={t('userProfile.zelPortfolio.editExperienceInfo.ongoing')}
        />
      </LockedWhile>
      <CancelSubmitBar
        darkMode
        submitText={submitText}
        submitLoading={isSaving}
        isChanged={isChanged}
        onCancel={onCancel}
        onSubmit={submit}
      />
    </>
  );
}

const styles = StyleSheet.create({ fields: { gap: 12 }, row: { flexDirection: 'row', gap: 10 }, half: { flex: 1 } });
