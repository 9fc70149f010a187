/*
 * Draws the frame that the cards for posts and for candidates share: a title, a sideways strip
 * with a tile for each post, and the action button below. The event in the store gives the ids of
 * the posts and the picture behind all the tiles, and the posts themselves are looked up by id.
 * What differs between the two cards comes in as props, with renderPost filling the lower part of
 * a tile.
 */
import type { ReactNode } from 'react';
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import type { StoredElectionPost } from '../electionSlices';
import { ElectionActionButton } from './ElectionActionButton';

export interface ElectionCardProps {
  zelEventId: number;
  /** Stands above the posts, when there are any. */
  cardTitle?: string;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

interface Props extends ElectionCardProps {
  type: 'zelElection' | 'zelCandidates';
  /** The screen that a tile leads to. */
  opens: 'ElectionPost' | 'ElectionCandidate';
  /** Of a tile, as a share of the window's width. */
  height: number;
  /** What a tile says under the post's title. */
  renderPost: (post: StoredElectionPost) => ReactNode;
}

/**
 * One shared empty list, so that an event without ids gets the same array at each render.
 */
const NONE: number[] = [];

/** A card of the event's page with a tile for each post, and the way to vote. */
export function ElectionCard({
  zelEventId,
  cardTitle,
  showAllButton = false,
  onPressShowAll,
  type,
  opens,
  height,
  renderPost,
}: Props) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  // An event that isn't stored reads like one without posts: the empty object keeps the
  // destructuring from failing, and the card says that there are no posts.
  const { electionPostIds = NONE, eventImage } = useAppSelector(({ zelEvent }) => zelEvent.items[zelEventId]) ?? {};
  // An id whose post isn't stored is left out by the flatMap below: ids 4 and 7 with only 7 stored
  // give one tile. The whole map is selected, so a change to any post draws this card again.
  const posts = useAppSelector(({ electionPost }) => electionPost.items);
  const showAll = showAllButton && (
    <CustomButton type="transparentLightAction" text={t('general.actions.showAll')} onPress={onPressShowAll} />
  );
  // The text and the strip go by the number of ids, not of stored posts, so the title can stand
  // above an empty strip until the posts arrive. The action button is drawn in both cases.
  return (
    <CardWithHeader type={type} rightItem={showAll}>
      <CustomText>{electionPostIds.length > 0 ? cardTitle : t('zelElection.noElectionPostsText')}</CustomText>
      {electionPostIds.length > 0 && (
        <CardBodyContainerFullWidth style={styles.body}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.strip}>
            {electionPostIds
              .flatMap((id) => posts[id] ?? [])
              .map((post) => (
                <Pressable
                  key={post.electionPostId}
                  accessibilityRole="link"
                  accessibilityLabel={post.title}
                  onPress={() => push(opens, { electionPostId: post.electionPostId, zelEventId })}
                  style={({ pressed }) => [styles.tile, pressed && styles.pressed]}
                >
                  <BackgroundImage
                    emptyIconSize={0}
                    pictureUrl={eventImage?.default}
                    overlayOpacity={0.65}
                    blurRadius={3}
                    style={[styles.picture, { height: height * WINDOW_WIDTH }]}
                  >
                    <CustomText bold size="huge" numberOfLines={2} textAlign="center" color={color.white}>
                      {post.title}
                    </CustomText>
                    {renderPost(post)}
                  </BackgroundImage>
                </Pressable>
              ))}
          </ScrollView>
        </CardBodyContainerFullWidth>
      )}
      <ElectionActionButton zelEventId={zelEventId} />
    </CardWithHeader>
  );
}

/**
 * On a window 400 wide a tile is 240 wide. With a height of 0.7 it becomes 280 high, and with 0.3
 * it becomes 120.
 */
const styles = StyleSheet.create({
  body: { marginTop: 10, marginBottom: 15 },
  strip: { gap: 10, paddingHorizontal: 10 },
  tile: { borderRadius: 15, overflow: 'hidden' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.97 }] },
  picture: { width: 0.6 * WINDOW_WIDTH, justifyContent: 'space-evenly' },
});
