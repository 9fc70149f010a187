/*
 * Shows the courses of a feed item as a strip of tiles, each with its average score in stars and a
 * button for rating it. The button hands `scrollToRate` on to what it opens. A course without a
 * score yet is given 0 stars.
 */
import { CardWithTab } from '#/components/cards/CardWithTab';
import { RatingStars } from '#/components/chips/RatingStars';
import { ZelRatingsIcon } from '#/components/icons/ZelRatingsIcon';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import { CourseTile } from '../components/CourseTile';
import type { FeedItemOf } from '../types';

/** Courses that the student has taken and not rated yet. */
export function CoursesNotRated({ item }: { item: FeedItemOf<'coursesNotRated'> }) {
  const { t } = useTranslation();
  // Without courses there is no card at all, rather than a header above an empty strip. The
  // translation hook stays above this return, as React needs the same hooks on every render.
  if (!item.objects?.length) return null;
  return (
    <CardWithTab type="zelRatings" coins>
      <CardHeader showCurrentUserName text={t('coursesNotRated.subtitle')} />
      <CardStrip>
        {item.objects.map((course) => (
          <CourseTile
            key={course.id}
            course={course}
            width={260}
            buttonText={t('general.actions.rateCourse')}
            buttonIcon={<ZelRatingsIcon size={20} color={color.white} />}
            buttonOpens={{ scrollToRate: true }}
          >
            <RatingStars ratingUnder score={course.averageScore ?? 0} />
          </CourseTile>
        ))}
      </CardStrip>
    </CardWithTab>
  );
}
