import { Card } from '#/components/cards/Card';
import { TAB_COLORS } from '#/components/cards/tabColors';
import { CustomText } from '#/components/text/CustomText';
import { PostInput } from '#/features/feed/components/PostInput';
import { useTranslation } from '#/i18n';
import { useFaceIn } from '../useFaceIn';

/** Invites to write something to the club; those who run it write in its name. */
export function ClubPostInputSection({ zelClubId }: { zelClubId: number }) {
  const { t } = useTranslation();
  const pictureUrl = useFaceIn(zelClubId);
  return (
    <Card contentStyle={{ gap: 7 }}>
      <CustomText bold color={TAB_COLORS.zelNow}>
        zelNow
      </CustomText>
      <PostInput placeholder={t('zelClub.zelNow.inputPlaceholder')} pictureUrl={pictureUrl} zelClubId={zelClubId} />
    </Card>
  );
}
