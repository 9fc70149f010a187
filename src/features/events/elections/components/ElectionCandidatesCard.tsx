/*
 * Fills ElectionCard with tiles that show the picture and name of each post's randomCandidate,
 * with an empty name where a post has none. A caller may replace cardTitle, which stands before
 * the spread props, but not type, opens or height, which stand after them.
 */
import { Avatar } from '#/components/avatars/Avatar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { ElectionCard, type ElectionCardProps } from './ElectionCard';

/** Whom one can vote for: one of each post's, as the service picks them. */
export function ElectionCandidatesCard(props: ElectionCardProps) {
  const { t } = useTranslation();
  return (
    <ElectionCard
      cardTitle={t('zelElection.electionCandidatesCardText')}
      {...props}
      type="zelCandidates"
      opens="ElectionCandidate"
      height={0.7}
      renderPost={({ randomCandidate }) => (
        <>
          <Avatar pictureUrl={randomCandidate?.logoUrl} size={120} />
          <CustomText bold numberOfLines={1} color={color.white}>
            {randomCandidate?.name}
          </CustomText>
        </>
      )}
    />
  );
}
