/*
 * Shows a university's logo and name, with its stars and description where there are any.
 * Everything is read from the university slice by id, and LogoCard supplies the frame around it.
 */
import { View } from 'react-native';
import { RatingStars } from '#/components/chips/RatingStars';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { Id } from '../types';
import { LogoCard } from './LogoCard';

/** Which university it is, and what it says of itself. */
export function UniversityProfileSection({ universityId }: { universityId: Id }) {
  const { t } = useTranslation();
  // The record must be in the store before this is rendered, since destructuring undefined would
  // throw. A missing number of ratings counts as 0, which leaves the stars out instead of showing
  // an average drawn from no ratings.
  const {
    institutionName,
    smallImageUrl,
    averageScore,
    numberOfInstitutionRatings = 0,
    description,
  } = useAppSelector(({ university }) => university.items[universityId]);
  return (
    <LogoCard pictureUrl={smallImageUrl} name={institutionName}>
      {numberOfInstitutionRatings > 0 && <RatingStars ratingUnder score={averageScore} />}
      {Boolean(description) && (
        <View>
          <CustomText accessibilityRole="header" bold>
            {t('university.zelProfile.description')}
          </CustomText>
          <ReadMoreText numberOfLines={3}>{description}</ReadMoreText>
        </View>
      )}
    </LogoCard>
  );
}
