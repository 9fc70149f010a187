/*
 * Draws the inputs for a role in a club: the logo and the question, a text field, and two dates
 * side by side. It holds no values of its own, since they live in the form whose control is passed
 * in, and saving is up to whoever owns that form. The start date is read back here to limit the
 * end date.
 */
import type { Control } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { FormDateInput } from '#/components/inputs/FormDateInput';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { useFieldValue } from '#/components/inputs/useFieldValue';
import { CustomText } from '#/components/text/CustomText';
import { color, type TextSize } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { StoredClub } from '../types';
import type { ClubRoleForm } from '../useClubRoleForm';

interface Props {
  club: StoredClub;
  /**
   * The fields register under the names role, from and to, which the form type has to contain.
   */
  control: Control<ClubRoleForm>;
  darkMode?: boolean;
  questionSize?: TextSize;
}

/**
 * Months count from 0, so this is 1 January 1900 in local time, the earliest start that can be
 * picked.
 */
const LONG_AGO = new Date(1900, 0, 1);

/** Asks for a role in a club and its time. */
export function ClubRoleFields({ club, control, darkMode = false, questionSize = 'ultra' }: Props) {
  const { t } = useTranslation();
  // Makes the end follow the start: with 1 March 2020 as start, the end input gets that day as its
  // minimum. Only the limit is passed on; the end value itself is not touched here.
  const from = useFieldValue(control, 'from');
  return (
    <>
      <Avatar pictureUrl={club.logo?.default} size={0.3 * WINDOW_WIDTH} containerStyle={styles.centred} />
      <CustomText bold size={questionSize} textAlign="center" color={darkMode ? color.slateLight : undefined}>
        {t('editClubRoleModal.yourRole', { name: club.zelClubName ?? '' })}
      </CustomText>
      <FormTextInput
        control={control}
        name="role"
        header={t('editClubRoleModal.roleHeader')}
        placeholder={t('editClubRoleModal.rolePlaceholder')}
        darkMode={darkMode}
      />
      <View style={styles.row}>
        <View style={styles.half}>
          <FormDateInput
            control={control}
            name="from"
            mode="date"
            header={t('editClubRoleModal.dateFrom')}
            minimumDate={LONG_AGO}
            darkMode={darkMode}
          />
        </View>
        <View style={styles.half}>
          <FormDateInput
            control={control}
            name="to"
            mode="date"
            header={t('editClubRoleModal.dateTo')}
            minimumDate={from}
            darkMode={darkMode}
          />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  centred: { alignSelf: 'center' },
  row: { flexDirection: 'row', gap: 10 },
  half: { flex: 1 },
});
