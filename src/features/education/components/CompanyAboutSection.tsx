/*
 * Shows the employer's own description under a heading with its name, folded to five lines, or a
 * text saying that it is missing.
 */
import { StyleSheet } from 'react-native';
import { Card } from '#/components/cards/Card';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import type { Id } from '../types';

/** What the employer says of itself. */
export function CompanyAboutSection({ companyId }: { companyId: Id }) {
  const { t } = useTranslation();
  // The company has to be in the store before this is drawn, since a missing entry can't be
  // destructured. An entry without a name gives an empty one in the heading.
  const { companyName: name = '', about } = useAppSelector(({ company }) => company.list[companyId]);
  return (
    <Card contentStyle={styles.column}>
      <CustomText accessibilityRole="header" bold>
        {t('companyScreen.about.title', { name })}
      </CustomText>
      {about ? (
        <ReadMoreText numberOfLines={5}>{about}</ReadMoreText>
      ) : (
        <CustomText>{t('companyScreen.about.descriptionMissing')}</CustomText>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({ column: { gap: 5 } });
