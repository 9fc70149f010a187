import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';

/** Holds the place of what students will ask each other. */
export function ZelQuestionsSection() {
  const { t } = useTranslation();
  return (
    <CardWithHeader type="zelQuestions">
      <CustomText>{t('course.questionsToCome')}</CustomText>
    </CardWithHeader>
  );
}
