/*
 * Shows the students of one feed item as a list in a card, for two kinds of item that differ only
 * in the subtitle.
 */
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { BuddyList } from '#/features/profile/components/BuddyList';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import type { FeedItemOf } from '../types';

/** Students whom one may know. */
export function Buddies({ item }: { item: FeedItemOf<'relatedStudents' | 'courseBuddies'> }) {
  const { t } = useTranslation();
  const text = t(item.feedPostType === 'courseBuddies' ? 'buddiesCard.subtitle1' : 'buddiesCard.subtitle2');
  // Missing and empty lists both leave out the whole card, header included. It has to stay below
  // the hook, which React must reach on every render.
  if (!item.objects?.length) return null;
  return (
    <CardWithTab type="zelBuddies">
      <CardHeader showCurrentUserName text={text.toLowerCase()} />
      <CardBodyContainerFullWidth>
        <BuddyList studentList={item.objects} pictureSize={170} />
      </CardBodyContainerFullWidth>
    </CardWithTab>
  );
}
