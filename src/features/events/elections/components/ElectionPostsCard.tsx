/*
 * Fills ElectionCard with low tiles that show two lines of each post's description and open the
 * post. It also passes ElectionActionButton on, so that both can be imported from here.
 */
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { ElectionCard, type ElectionCardProps } from './ElectionCard';

export { ElectionActionButton } from './ElectionActionButton';

/** What is voted on. */
export function ElectionPostsCard(props: ElectionCardProps) {
  const { t } = useTranslation();
  return (
    <ElectionCard
      cardTitle={t('zelElection.electionPostsCardText')}
      {...props}
      type="zelElection"
      opens="ElectionPost"
      height={0.3}
      renderPost={({ description }) => (
        <CustomText numberOfLines={2} textAlign="center" color={color.white}>
          {description}
        </CustomText>
      )}
    />
  );
}
