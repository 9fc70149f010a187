/*
 * Lays out one experience: the company's picture on a disc, and beside it the role, the company, a
 * description, the dates and the areas as chips. What `small` changes is the text sizes, the gaps,
 * the description and how the chips are handed over. The optional lines are gathered in a list
 * first, because whichever comes first has to share its row with the edit button.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { EditButton } from '#/components/buttons/EditButton';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomText } from '#/components/text/CustomText';
import { color, shadow } from '#/components/theme';
import { getDateRangeFromDateTime } from '#/core/dateTimeUtils';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { WorkExperienceDTO } from '../types';

/**
 * In the small form each text is one step down: the role goes from 'large' to 'default', the dates
 * from 'medium' to 'small'.
 */
const SIZES = {
  small: { fontLarge: 'default', fontMedium: 'medium', fontSmall: 'small', nameGap: 0, gap: 3 },
  default: { fontLarge: 'large', fontMedium: 'default', fontSmall: 'medium', nameGap: 3, gap: 6 },
} as const;

interface Props {
  workExperience: WorkExperienceDTO;
  /** Leaves the description out, and all but a few areas. */
  small?: boolean;
  /**
   * Without it there is no edit button, and the upper texts get the whole width.
   */
  onEdit?: () => void;
}

/** One experience of a student's working life, as the cards of the portfolio show it. */
export function PortfolioEntry({ workExperience, small = false, onEdit }: Props) {
  const { t, language } = useTranslation();
  const navigation = useAppNavigation();
  const { fontLarge, fontMedium, fontSmall, nameGap, gap } = SIZES[small ? 'small' : 'default'];
  // The company's name can come as plain text without a `company` record; the name is then shown,
  // but leads nowhere.
  const { workExperienceRole, workExperienceCompanyName, company, description, metadatas = [] } = workExperience;
  // Only a company with an id has a page to open. Otherwise the picture gets no handler.
  const openCompany = company?.companyId
    ? () => navigation.push('Company', { name: company.companyName, companyId: company.companyId })
    : undefined;

  // The first of them stands beside the edit button.
  const [first, ...others] = [
    workExperienceCompanyName && (
      <CustomText key="company" size={fontMedium} style={{ marginTop: nameGap }}>
        {workExperienceCompanyName}
      </CustomText>
    ),
    !small && description && (
      <CustomText key="description" fontStyle="italic" size={fontMedium} style={{ marginTop: 3 }}>
        {description}
      </CustomText>
    ),
    <CustomText key="dates" size={fontSmall} style={[styles.dates, { marginTop: gap }]}>
      {getDateRangeFromDateTime(workExperience.workExperienceFrom, workExperience.workExperienceTo, language)}
    </CustomText>,
  ].filter(Boolean);

  // The dates are always in the list, so `first` is never missing. A small entry with a company
  // name has that name as `first` and the dates in `others`; one with neither name nor description
  // has the dates as `first` and nothing left over. The keys are needed because `others` is drawn
  // as an array.
  return (
    <View style={styles.row}>
      <View style={[styles.disc, shadow.small]}>
        <Avatar
          size={50}
          pictureUrl={workExperience.pictureUrl}
          name={company?.companyName ?? workExperienceCompanyName}
          onPress={openCompany}
        />
      </View>
      <View style={styles.texts}>
        <View style={styles.upper}>
          <View style={styles.texts}>
            <CustomText numberOfLines={1} size={fontLarge}>
              {workExperienceRole}
            </CustomText>
            {first}
          </View>
          {onEdit && <EditButton text={false} of={workExperienceRole} onPress={onEdit} />}
        </View>
        {others}
        <View style={{ marginTop: gap }}>
          <MetadataList
            small={small}
            // Without ids a small list doesn't count what it leaves out.
            data={metadatas.map(({ id, metadataName }) => ({
              id: small ? undefined : id,
              label: t.dynamic(`general.metadata.${id}`, metadataName),
            }))}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * `texts` serves twice: for the column beside the disc, and inside it for the lines beside the
 * edit button. Both times it takes the width that is left, so long texts wrap or are cut instead
 * of pushing the button out.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 7 },
  disc: { width: 50, height: 50, borderRadius: 25, backgroundColor: color.white },
  texts: { flex: 1 },
  upper: { flexDirection: 'row', gap: 5 },
  dates: { textTransform: 'capitalize' },
});
