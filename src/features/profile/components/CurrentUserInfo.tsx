/*
 * Shows four wishes about work under a button that folds them in and out. Each wish is first
 * brought into the same form, a label with ready texts, and then drawn either as chips or, when
 * there are no texts, as a button that leads to the profile editor. Nothing is changed here; the
 * values come from `userObject` alone.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { SeeMoreButton } from '#/components/buttons/SeeMoreButton';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { termName } from '#/features/auth/verification/graduationSemesterOptions';
import { type TextKey, useTranslation } from '#/i18n';
import type { SectionProps } from '../sections';

/** What the student wants of a first job, and what is still to be said about it. */
export function CurrentUserInfo({ userObject, navigation }: Pick<SectionProps, 'userObject' | 'navigation'>) {
  const { t } = useTranslation();
  // Folded at each mount, so only the button to open it shows at first.
  const [isOpen, setOpen] = useState(false);
  // A list that is missing becomes an empty one, and so ends up as a button to fill it in.
  const { expectedExam, companySizes = [], employmentTypes = [], counties = [], fullName } = userObject;

  // An empty `values` is the sign that something is still to be said, so a row without an answer
  // must give an empty list and not a list with an empty text. The exam drops its first two
  // characters before the term's name is added: '2027' would be shown as '27', two spaces and the
  // term.
  const rows: { label: TextKey; values: string[]; select: TextKey }[] = [
    {
      label: 'userProfile.currentUserInfo.degreeYear',
      values: expectedExam ? [`${expectedExam.slice(2)}  ${termName(expectedExam, t)}`] : [],
      select: 'userProfile.currentUserInfo.selectDegreeYear',
    },
    {
      label: 'userProfile.currentUserInfo.typeOfEmployer',
      values: companySizes.map((id) => t.dynamic(`general.COMPANY_SIZES.${id}`, id)),
      select: 'userProfile.currentUserInfo.selectTypeOfEmployer',
    },
    {
      label: 'userProfile.currentUserInfo.formOfEmployment',
      values: employmentTypes.map((id) => t.dynamic(`general.EMPLOYMENT_TYPES.${id}`, id)),
      select: 'userProfile.currentUserInfo.selectFormOfEmployment',
    },
    {
      label: 'userProfile.currentUserInfo.regions',
      values: counties.map(({ countyName }) => countyName),
      select: 'userProfile.currentUserInfo.selectRegions',
    },
  ];

  // The chips have no ids of their own, so their text serves as one. Whichever row is empty, its
  // button opens the same editor, 'zelProfile'.
  return (
    <View style={styles.column}>
      {isOpen &&
        rows.map(({ label, values, select }) => (
          <View key={label} style={styles.row}>
            <CustomText bold>{t(label)}</CustomText>
            {values.length > 0 ? (
              <MetadataList align="center" data={values.map((value) => ({ id: value, label: value }))} />
            ) : (
              <BasicButton
                buttonColor={color.azureBlue}
                textColor={color.white}
                text={t(select)}
                onPress={() => navigation.push('EditProfile', { type: 'zelProfile', name: fullName })}
              />
            )}
          </View>
        ))}
      <SeeMoreButton seeMore={isOpen} onPress={() => setOpen(!isOpen)} />
    </View>
  );
}

/**
 * The column stretches across its parent, so the rows have the full width to centre their labels
 * and chips in.
 */
const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', gap: 14 },
  row: { alignItems: 'center', gap: 5 },
});
