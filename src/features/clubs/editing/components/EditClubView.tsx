import { useEffect } from 'react';
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { SelectUserSlideUp } from '#/features/organiser/admins/components/SelectUserSlideUp';
import { companyChoice, studentChoice } from '#/features/organiser/choices';
import { ChosenField } from '#/features/organiser/components/ChosenField';
import { PictureField } from '#/features/organiser/components/PictureField';
import { SelectCompanySlideUp } from '#/features/organiser/components/SelectCompanySlideUp';
import { MetadataActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import type { ClubForm } from '../clubForm';

interface Props {
  control: Control<ClubForm>;
  /** What the form began with. */
  defaultValues: ClubForm;
  isEdit: boolean;
}

/** The fields of a club. */
export function EditClubView({ control, defaultValues, isEdit }: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const areas = useAppSelector(({ metadata }) => metadata.experience.list);
  const isPrivate = useFieldValue(control, 'membersExclusive');
  const inherits = !isEdit && defaultValues.membersExclusive;
  const warning = isEdit
    ? t('zelClub.editZelClub.membersExclusiveLocked')
    : inherits && t('zelClub.editZelClub.membersExclusiveInherited');

  useEffect(() => {
    if (getState().metadata.experience.list.length === 0)
      dispatch(MetadataActions.onGetAllMetadataRequest({}, tellFailure));
  }, [dispatch]);

  return (
    <>
      <View style={styles.pictures}>
        <PictureField control={control} name="headerLogo" header={t('zelClub.editZelClub.backgroundImageTitle')} />
        <PictureField control={control} name="logo" round header={t('zelClub.editZelClub.logotypeTitle')} />
      </View>
      <FormTextInput
        control={control}
        name="zelClubName"
        darkMode
        header={t('zelClub.editZelClub.zelClubNameHeader')}
        placeholder={t('zelClub.editZelClub.zelClubNamePlaceholder')}
      />
      <FormTextInput
        control={control}
        name="about"
        darkMode
        header={t('zelClub.editZelClub.aboutHeader')}
        placeholder={t('zelClub.editZelClub.aboutPlaceholder')}
      />
      <FormSelectInput
        control={control}
        name="metadataIds"
        darkMode
        multiSelect
        allowEmpty
        header={t('zelClub.editZelClub.hobbyIdsHeader')}
        placeholder={t('zelClub.editZelClub.hobbyIdsPlaceholder')}
        slideUpHeader={t('zelClub.editZelClub.hobbyIdsSlideupHeader')}
        data={areas.map(({ id, metadataId, metadataName }) => ({
          id,
          label: t.dynamic(`general.metadata.${metadataId}`, metadataName),
        }))}
      />
      <ChosenField
        control={control}
        name="zelClubUsers"
        choiceOf={studentChoice}
        header={t('zelClub.editZelClub.zelClubUsersHeader')}
        placeholder={t('zelClub.editZelClub.zelClubUsersPlaceholder')}
        renderPicker={({ slideUpRef, chosen, add, remove }) => (
          <SelectUserSlideUp isClub slideUpRef={slideUpRef} admins={chosen} onAddAdmin={add} onDeleteAdmin={remove} />
        )}
      />
      <ChosenField
        control={control}
        name="companies"
        choiceOf={companyChoice}
        header={t('zelClub.editZelClub.companiesHeader')}
        placeholder={t('zelClub.editZelClub.companiesPlaceholder')}
        renderPicker={({ slideUpRef, chosen, add, remove }) => (
          <SelectCompanySlideUp
            slideUpRef={slideUpRef}
            currentCompanies={chosen}
            onAddCompany={add}
            onDeleteCompany={remove}
          />
        )}
      />
      <FormSwitchInput
        control={control}
        name="membersExclusive"
        darkMode
        disabled={isEdit || inherits}
        header={t('zelClub.editZelClub.membersExclusiveHeader')}
      />
      {warning && <CustomText color={color.yellow}>{warning}</CustomText>}
      {!defaultValues.visible && !isPrivate && (
        <FormSwitchInput control={control} name="visible" darkMode header={t('zelClub.editZelClub.visibleHeader')} />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', justifyContent: 'space-around', marginVertical: 10 },
});
