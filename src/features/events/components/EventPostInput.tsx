import { Card } from '#/components/cards/Card';
import { TAB_COLORS } from '#/components/cards/tabColors';
import { CustomText } from '#/components/text/CustomText';
import { useFaceIn } from '#/features/clubs/useFaceIn';
import { PostInput } from '#/features/feed/components/PostInput';
import { useTranslation } from '#/i18n';
import { useEvent } from '../useEvent';

/** Invites to write something about the event. */
export function EventPostInput({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const pictureUrl = useFaceIn(useEvent(zelEventId).zelClub?.id);
  return (
    <Card contentStyle={{ gap: 8 }}>
      <CustomText bold size="large" color={TAB_COLORS.zelNow}>
        zelNow
      </CustomText>
      <PostInput placeholder={t('zelEvent.zelNow.inputPlaceholder')} pictureUrl={pictureUrl} zelEventId={zelEventId} />
    </Card>
  );
}
