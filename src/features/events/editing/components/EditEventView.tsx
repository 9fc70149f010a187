import { useEffect, useState } from 'react';
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { FormDateInput } from '#/components/inputs/FormDateInput';
import { FormSelectInput } from '#/components/inputs/FormSelectInput';
import { FormSwitchInput } from '#/components/inputs/FormSwitchInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { pickerDate } from '#/core/dateTimeUtils';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { SelectUserSlideUp } from '#/features/organiser/admins/components/SelectUserSlideUp';
import { clubChoice, companyChoice, studentChoice } from '#/features/organiser/choices';
import { ChosenField } from '#/features/organiser/components/ChosenField';
import { HandleClubsSlideUp } from '#/features/organiser/components/HandleClubsSlideUp';
import { NumberField } from '#/features/organiser/components/NumberField';
import { PictureField } from '#/features/organiser/components/PictureField';
import { MetadataActions } from '#/features/profile/actions';
import { useTranslation } from '#/i18n';
import type { EventForm } from '../eventForm';
import { HandleCompaniesSlideUp } from './HandleCompaniesSlideUp';

interface Props {
  control: Control<EventForm>;
  /** The event that is changed. */
  zelEventId?: number;
  /** Offers to publish it. */
  setVisible?: boolean;
  minNumberOfAllowedTickets?: number;
  /** The club that arranges it is for members only, */
  membersExclusive?: boolean;
  /** and it is published. */
  zelClubVisible?: boolean;
}

/** The fields of an event. */
export function EditEventView({
  control,
  zelEventId = 0,
  setVisible = true,
  minNumberOfAllowedTickets: count = 1,
  membersExclusive = false,
  zelClubVisible = false,
}: Props) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const hobbies = useAppSelector(({ metadata }) => metadata.hobbies.list);
  const sold = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]?.numberOfSoldTickets) ?? 0;
  const isVisible = useFieldValue(control, 'visible');
  const hasCoOrganizers = useFieldValue(control, 'hasCoOrganizers');
  const startDate = useFieldValue(control, 'startDate');
  const [now] = useState(() => pickerDate());
  const publishLock = isVisible
    ? sold > 0 && t('zelEvent.editZelEvent.cannotUnpublishIfSoldTickets')
    : !zelClubVisible && t('zelEvent.clubNotPublished');

  useEffect(() => {
    if (getState().metadata.hobbies.list.length === 0) dispatch(MetadataActions.onGetHobbiesRequest({}, tellFailure));
  }, [dispatch]);

  return (
    <CardWithHeader darkMode text={t('zelEvent.editZelEvent.infoCardTitle')}>
      <View style={styles.column}>
        <View style={styles.centred}>
          <PictureField control={control} name="image" header={t('zelEvent.editZelEvent.imageTitle')} />
        </View>
        <FormTextInput
          control={control}
          name="name"
          darkMode
          header={t('zelEvent.editZelEvent.nameTitle')}
          placeholder={t('zelEvent.editZelEvent.namePlaceholder')}
        />
        <FormTextInput
          control={control}
          name="description"
          darkMode
          header={t('zelEvent.editZelEvent.descriptionTitle')}
          placeholder={t('zelEvent.editZelEvent.descriptionPlaceholder')}
        />
        <NumberField
          control={control}
          name="totalNumberOfTickets"
          header={t('zelEvent.editZelEvent.totalNumberOfTicketsTitle')}
          placeholder={t('zelEvent.editZelEvent.totalNumberOfTicketsPlaceholder')}
        />
        <CustomText size="medium" color={color.slate}>
          {t('zelEvent.editTicket.minNumberOfTicketsInfo', { count })}
        </CustomText>
        <FormTextInput
          control={control}
          name="eventPlaceDescription"
          darkMode
          header={t('zelEvent.editZelEvent.eventPlaceDescriptionTitle')}
          placeholder={t('zelEvent.editZelEvent.eventPlaceDescriptionPlaceholder')}
        />
        <FormDateInput
          control={control}
          name="startDate"
          darkMode
          header={t('zelEvent.editZelEvent.startDate')}
          minimumDate={now}
        />
        <FormDateInput
          control={control}
          name="endDate"
          darkMode
          header={t('zelEvent.editZelEvent.endDate')}
          minimumDate={startDate}
        />
        <ChosenField
          control={control}
          name="promoterIds"
          choiceOf={studentChoice}
          header={t('zelEvent.editZelEvent.promotersHeader')}
          placeholder={t('zelEvent.editZelEvent.promotersPlaceholder')}
          renderPicker={({ slideUpRef, chosen, add, remove }) => (
            <SelectUserSlideUp slideUpRef={slideUpRef} admins={chosen} onAddAdmin={add} onDeleteAdmin={remove} />
          )}
        />
        <FormSelectInput
          control={control}
          name="hobbyIds"
          darkMode
          multiSelect
          allowEmpty
          header={t('zelEvent.editZelEvent.hobbyTitle')}
          placeholder={t('zelEvent.editZelEvent.hobbyPlaceholder')}
          slideUpHeader={t('zelEvent.editZelEvent.hobbyPlaceholder')}
          data={hobbies.map(({ id, hobbyId, hobbyName }) => ({
            id,
            label: t.dynamic(`general.tagList.${hobbyId}`, hobbyName),
          }))}
        />
        {setVisible && (
          <>
            <FormSwitchInput
              control={control}
              name="visible"
              darkMode
              disabled={Boolean(publishLock)}
              header={t('zelEvent.editZelEvent.visibleHeader')}
            />
            {publishLock && <CustomText color={color.yellow}>{publishLock}</CustomText>}
          </>
        )}
        <FormSwitchInput
          control={control}
          name="hasCoOrganizers"
          darkMode
          disabled={membersExclusive}
          header={t('zelEvent.editZelEvent.hasCoOrganizersTitle')}
        />
        {membersExclusive && (
          <CustomText color={color.yellow}>{t('zelEvent.editZelEvent.coOrganisersLocked')}</CustomText>
        )}
        {hasCoOrganizers && (
          <>
            <ChosenField
              control={control}
              name="additionalZelClubs"
              choiceOf={clubChoice}
              header={t('zelEvent.editZelEvent.organizerTitle')}
              placeholder={t('zelEvent.editZelEvent.organizerPlaceholder')}
              renderPicker={({ slideUpRef, chosen, add, remove }) => (
                <HandleClubsSlideUp slideUpRef={slideUpRef} clubs={chosen} onAddClub={add} onDeleteClub={remove} />
              )}
            />
            <ChosenField
              control={control}
              name="additionalCompanies"
              choiceOf={companyChoice}
              header={t('zelEvent.editZelEvent.companyOrganizerTitle')}
              placeholder={t('zelEvent.editZelEvent.companyOrganizerPlaceholder')}
              renderPicker={({ slideUpRef, chosen, add, remove }) => (
                <HandleCompaniesSlideUp
                  slideUpRef={slideUpRef}
                  companies={chosen}
                  onAddCompany={add}
                  onDeleteCompany={remove}
                />
              )}
            />
          </>
        )}
      </View>
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 }, centred: { alignItems: 'center' } });
