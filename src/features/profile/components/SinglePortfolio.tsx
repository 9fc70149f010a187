import { StyleSheet, View } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { getDateRangeFromDateTime } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';
import type { WorkExperienceDTO } from '../types';

/** One experience of a student's working life. */
export function SinglePortfolio({ workExperience }: { workExperience: WorkExperienceDTO }) {
  const { t } = useTranslation();
  const { workExperienceRole, workExperienceCompanyName, workExperienceFrom, workExperienceTo } = workExperience;
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Avatar pictureUrl={workExperience.pictureUrl} size={50} />
        <View style={styles.texts}>
          <CustomText bold size="large">
            {workExperienceRole}
          </CustomText>
          {Boolean(workExperienceCompanyName) && <CustomText>{workExperienceCompanyName}</CustomText>}
          <CustomText size="medium" color={color.grayLight}>
            {getDateRangeFromDateTime(workExperienceFrom, workExperienceTo)}
          </CustomText>
        </View>
      </View>
      {Boolean(workExperience.description) && (
        <ReadMoreText numberOfLines={3}>{workExperience.description}</ReadMoreText>
      )}
      <MetadataList
        data={(workExperience.metadatas ?? []).map(({ id, metadataName }) => ({
          id,
          label: t.dynamic(`general.metadata.${id}`, metadataName),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 10, borderRadius: 13, backgroundColor: '#F9F6F6' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  texts: { flex: 1 },
});
