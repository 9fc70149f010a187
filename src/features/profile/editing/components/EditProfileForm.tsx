import { valibotResolver } from '@hookform/resolvers/valibot';
import { type ReactNode, useEffect, useRef } from 'react';
import { type KeyboardTypeOptions, StyleSheet, View } from 'react-native';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { FormFields } from '#/components/containers/FormFields';
import { FormImageInput } from '#/components/inputs/FormImageInput';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import type { SelectionItem } from '#/components/sheets/selection';
import { CustomText } from '#/components/text/CustomText';
import { constant } from '#/components/theme';
import { COMPANY_SIZES, EMPLOYMENT_TYPES } from '#/core/constants';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { closeScreen } from '#/core/navigation/closeScreen';
import { useAppNavigation } from '#/core/navigation/routes';
import { useLeave } from '#/core/navigation/useLeave';
import { tellFailure, tellFailureAs } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { useRecordForm } from '#/core/useRecordForm';
import { useSend } from '#/core/useSend';
import { SEXES } from '#/features/memberships/sexes';
import { type TextKey, useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { askForCurrent, MetadataActions, UserActions } from '../../actions';
import { type ProfileForm, profileDefaults, profileSchema, toProfileRequest } from '../profileForm';
import { IdentityRows } from './IdentityRows';
import { ProgramField } from './ProgramField';
import { SaveBar } from './SaveBar';
import { SemesterField } from './SemesterField';

type TextField = 'studyPacePercentage' | 'studyPlace' | 'email' | 'phone' | `address${'Street' | 'PostCode' | 'City'}`;

/** All that a student tells of oneself, sent as a whole. */
export function EditProfileForm({ paddingBottom }: { paddingBottom: number }) {
  const { t, language } = useTranslation();
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  const picturePicker = useRef<SlideUpHandle>(null);
  const student = useAppSelector((state) => state.user.current);
  const institutions = student.institutions ?? [];
  const counties = useAppSelector((state) => state.metadata.counties.list);
  const [save, saving] = useSend(UserActions.onSetUserInfoRequest);
  const { control, defaults, submit, reset, isAsking, isChanged } = useRecordForm<ProfileForm>({
    resolver: valibotResolver(profileSchema),
    getDefaults: () => profileDefaults(student),
    record: student,
    refresh: askForCurrent,
    rules: { choices: ['sex', 'primaryInstitution', 'expectedExam'] },
    onSubmit: (form) =>
      save(toProfileRequest(form, language), {
        onDone: () => closeScreen(navigation),
        onFailed: (error) => {
          const isTaken = error.responseStatus === 409 && error.responseCode === 'EMAIL';
          if (isTaken) showAlert(t('general.text.error'), t('profile.editProfile.contact.emailTaken'));
          else tellFailureAs(t('general.errorMessages.couldNotSaveChanges'))(error);
        },
      }),
    onFailed: tellFailure,
  });
  const isSaving = saving || isAsking;
  useLeave({ isBusy: isSaving, isChanged });

  useEffect(() => {
    if (!getState().metadata.counties.list.length) dispatch(MetadataActions.onGetCountiesRequest());
  }, [dispatch]);

  const text = (
    name: TextField,
    header: TextKey,
    placeholder: TextKey = 'general.actions.enterInfoPlaceholder',
    keyboardType: KeyboardTypeOptions = 'default',
  ) => (
    <FormTextInput
      control={control}
      name={name}
      multiline={false}
      header={t(header)}
      placeholder={t(placeholder)}
      keyboardType={keyboardType}
    />
  );
  const several = (
    name: 'companySizes' | 'employmentTypes' | 'counties',
    texts: 'typeOfEmployer' | 'employmentTypes' | 'counties',
    data: SelectionItem[],
  ) => (
    <FormSelectInput
      control={control}
      name={name}
      multiSelect
      allowEmpty
      header={t(`profile.editProfile.searchingFor.${texts}Header`)}
      placeholder={t(`profile.editProfile.searchingFor.${texts}Placeholder`)}
      slideUpHeader={t(`profile.editProfile.searchingFor.${texts}SliderHeader`)}
      data={data}
    />
  );

  return (
    <View style={styles.page}>
      <FormFields isSaving={isSaving} style={[styles.content, { paddingBottom: paddingBottom + 10 }]}>
        <CustomText accessibilityRole="header" bold size="large">
          {t('profile.editProfile.title')}
        </CustomText>
        <FieldCard title={t('profile.editProfile.basicInfo.title')}>
          <View style={styles.picture}>
            <FormImageInput control={control} name="image" slideUpRef={picturePicker} size={100} round newLayout />
          </View>
          <IdentityRows />
          <FormSelectInput
            control={control}
            name="sex"
            header={t('becomeMember.sex')}
            slideUpHeader={t('becomeMember.sex')}
            placeholder={t('general.actions.selectInfoPlaceholder')}
            data={Object.entries(SEXES).map(([id, key]) => ({ id, label: t(key) }))}
          />
        </FieldCard>
        <FieldCard title={t('profile.editProfile.educationCardTitle')}>
          <FormSelectInput
            control={control}
            name="primaryInstitution"
            disabled={institutions.length === 0}
            header={t('profile.editProfile.basicInfo.institutionHeader')}
            placeholder={t('profile.editProfile.basicInfo.institutionPlaceholder')}
            slideUpHeader={t('profile.editProfile.basicInfo.institutionSliderHeader')}
            data={institutions.map(({ id, institutionName }) => ({ id, label: institutionName }))}
          />
          <SemesterField control={control} />
          <ProgramField control={control} />
          {text('studyPacePercentage', 'becomeMember.studyPacePercentage', undefined, 'numeric')}
          {text('studyPlace', 'becomeMember.studyPlace')}
        </FieldCard>
        <FieldCard title={t('profile.editProfile.searchingFor.title')}>
          <FormSwitchInput
            control={control}
            name="companySearchable"
            header={t('onboarding.handleCourses.searchableTitle')}
          />
          {several(
            'companySizes',
            'typeOfEmployer',
            COMPANY_SIZES.map(({ id, label }) => ({ id, label: t.dynamic(`general.COMPANY_SIZES.${id}`, label) })),
          )}
          {several(
            'employmentTypes',
            'employmentTypes',
            EMPLOYMENT_TYPES.map(({ id, label }) => ({
              id,
              label: t.dynamic(`general.EMPLOYMENT_TYPES.${id}`, label),
            })),
          )}
          {several(
            'counties',
            'counties',
            counties.map(({ countyId, countyName }) => ({ id: countyId, label: countyName })),
          )}
        </FieldCard>
        <FieldCard title={t('profile.editProfile.contact.title')}>
          {text(
            'email',
            'profile.editProfile.contact.emailHeader',
            'profile.editProfile.contact.emailPlaceholder',
            'email-address',
          )}
          {text(
            'phone',
            'profile.editProfile.contact.phoneHeader',
            'profile.editProfile.contact.phonePlaceholder',
            'phone-pad',
          )}
          {text('addressStreet', 'becomeMember.addressStreet')}
          {text('addressPostCode', 'becomeMember.addressPostCode', undefined, 'numeric')}
          {text('addressCity', 'becomeMember.addressCity')}
        </FieldCard>
      </FormFields>
      {isChanged && (
        <SaveBar paddingBottom={paddingBottom} loading={isSaving} onUndo={() => reset(defaults)} onSubmit={submit} />
      )}
    </View>
  );
}

const FieldCard = ({ title, children }: { title: string; children: ReactNode }) => (
  <CardWithHeader text={title}>
    <View style={styles.fields}>{children}</View>
  </CardWithHeader>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 10, paddingHorizontal: constant.SCREEN_PADDING },
  fields: { gap: 10 },
  picture: { alignItems: 'center' },
});
