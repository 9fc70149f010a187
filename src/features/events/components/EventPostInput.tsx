import { Card } from '#/components/cards/Card';
import { TAB_COLORS } from '#/components/cards/tabColors';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { currentUserSelector } from '#/core/selectors';
import { PostInput } from '#/features/feed/components/PostInput';
import { useTranslation } from '#/i18n';

/** Invites to write something about the event. */
export function EventPostInput({ zelEventId }: { zelEventId: number }) {
  const { t } = useTranslation();
  const { pictureUrl } = useAppSelector(currentUserSelector);
  return (
    <Card contentStyle={{ gap: 8 }}>
      <CustomText bold size="large" color={TAB_COLORS.zelNow}>
        zelNow
      </CustomText>
      <PostInput placeholder={t('zelEvent.zelNow.inputPlaceholder')} pictureUrl={pictureUrl} zelEventId={zelEventId} />
    </Card>
  );
}
