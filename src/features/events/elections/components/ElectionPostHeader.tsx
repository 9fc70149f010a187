/*
 * Puts the post's cover and description in a card, with the heading for the candidates under it.
 * The description comes from the store and is cut to two lines that can be opened, unless isWhole
 * is set.
 */
import { StyleSheet, View } from 'react-native';
import { Card } from '#/components/cards/Card';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { ElectionCover } from './ElectionCover';

interface Props {
  zelEventId: number;
  electionPostId: number;
  /** Leaves nothing out of the description. */
  isWhole?: boolean;
}

/** What the post is about, above its candidacies. */
export function ElectionPostHeader({ zelEventId, electionPostId, isWhole = false }: Props) {
  const { t } = useTranslation();
  // May be undefined or empty. Boolean() below turns both into false, because React Native can't
  // draw a bare string outside a text element.
  const description = useAppSelector(({ electionPost }) => electionPost.items[electionPostId]?.description);
  return (
    <View style={styles.header}>
      <Card style={styles.card} contentStyle={styles.content}>
        <ElectionCover zelEventId={zelEventId} electionPostId={electionPostId} width={WINDOW_WIDTH - 34} />
        {Boolean(description) &&
          (isWhole ? (
            <CustomText>{description}</CustomText>
          ) : (
            <ReadMoreText numberOfLines={2}>{description}</ReadMoreText>
          ))}
      </Card>
      <CustomText accessibilityRole="header" bold size="large">
        {t('zelElection.candidates')}
      </CustomText>
    </View>
  );
}

/**
 * In ElectionVoteScreen the cover's 34 is the page's padding of 10 and this padding of 7, on both
 * sides.
 */
const styles = StyleSheet.create({
  header: { gap: 10 },
  card: { marginVertical: 0 },
  content: { gap: 10, padding: 7 },
});
