import { StyleSheet, View } from 'react-native';
import { MetadataList } from '#/components/chips/MetadataList';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color } from '#/components/theme';
import { getDateRangeFromDateTime } from '#/core/dateTimeUtils';
import { useTranslation } from '#/i18n';
import type { MetadataDTO, WorkExperienceDTO } from '../types';

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** One experience of a student's working life. */
export function SinglePortfolio({ experience }: { experience: WorkExperienceDTO }) {
  const { t } = useTranslation();
  const areas = (Array.isArray(experience.metadata) ? experience.metadata : []) as MetadataDTO[];
  return (
    <View style={styles.card}>
      <CustomText bold>{text(experience.title)}</CustomText>
      <CustomText color={color.grayLight}>{text(experience.companyName)}</CustomText>
      <CustomText size="medium" color={color.grayLight}>
        {getDateRangeFromDateTime(text(experience.startDate), text(experience.endDate))}
      </CustomText>
      {Boolean(text(experience.description)) && (
        <ReadMoreText numberOfLines={3} size="medium">
          {text(experience.description)}
        </ReadMoreText>
      )}
      <MetadataList
        small
        data={areas.map(({ id, metadataId, metadataName }) => ({
          id,
          label: t.dynamic(`general.metadata.${metadataId}`, metadataName),
        }))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 4, padding: 12, borderRadius: 12, backgroundColor: color.whiteShadeDark },
});
