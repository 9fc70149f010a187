/*
 * Lays the suggested courses side by side as tiles in a strip. Each tile's button is given
 * `scrollToQuestion`, so that the press is about asking and not just about the course.
 */
import { CardWithTab } from '#/components/cards/CardWithTab';
import { ZelQuestionsIcon } from '#/components/spare/ZelQuestionsIcon';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import { CourseTile } from '../components/CourseTile';
import type { CourseSuggestion } from '../types';

/** Courses about which the student could ask something. */
export function CoursesNotAsked({ item }: { item: { objects?: CourseSuggestion[] | null } }) {
  const { t } = useTranslation();
  // Null, a missing list and an empty one all end here, so the header never stands above an empty
  // strip. The check also lets the map below go without one.
  if (!item.objects?.length) return null;
  return (
    <CardWithTab type="zelQuestions">
      <CardHeader showCurrentUserName text={t('coursesNotAsked.subtitle')} />
      <CardStrip>
        {item.objects.map((course) => (
          <CourseTile
            key={course.id}
            course={course}
            width={250}
            buttonText={t('general.actions.askQuestion')}
            buttonIcon={<ZelQuestionsIcon size={18} color={color.white} />}
            buttonOpens={{ scrollToQuestion: true }}
          />
        ))}
      </CardStrip>
    </CardWithTab>
  );
}
