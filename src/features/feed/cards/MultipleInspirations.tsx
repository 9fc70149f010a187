/*
 * Gathers several pictures under one heading and lets the reader swipe through them. The numbers
 * are looked up in the store, the first picture found supplies author and source for the whole
 * card, and a touch on a picture opens it on its own screen. Captions share one state for being
 * folded out.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { Carousel } from '#/components/containers/Carousel';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { PostAuthor } from '../components/PostAuthor';
import { PostImage } from '../components/PostImage';
import { getInspirationAuthor, getInspirationSource } from '../postAuthors';

interface Props {
  inspirationIds: number[];
  openUrl?: (url: string) => void;
}

/** Several new pictures on one board. */
export function MultipleInspirations({ inspirationIds, openUrl }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // Numbers without a picture in the store are dropped: for [3, 4, 5] with 4 missing, two pictures
  // remain and the heading counts 2. `flatMap` returns a new array at every run, so without
  // `shallowEqual` the card would redraw after every change in the store.
  const pictures = useAppSelector(
    (state) => inspirationIds.flatMap((id) => state.inspiration.list[id] ?? []),
    shallowEqual,
  );
  // One flag for the whole carousel: folding out one caption folds out the others too, and swiping
  // on keeps them that way.
  const [isExpanded, setExpanded] = useState(false);
  // The heading below reads `pictures[0]`, so at least one must be there.
  if (pictures.length === 0) return null;

  return (
    <CardWithTab type="zelBoards">
      <PostAuthor
        subString={t('feed.multipleInspirationsUploaded', { count: pictures.length })}
        author={getInspirationAuthor(pictures[0])}
        source={getInspirationSource(pictures[0])}
      />
      <Carousel>
        {pictures.map(({ id, image, caption }) => (
          <View key={id}>
            <PostImage
              entityType="INSPIRATION"
              entityId={id}
              pictureUrl={image?.default}
              likeOnDoubleTap={false}
              navigateToPostScreen={() => navigation.push('Image', { initialInspirationId: id })}
            />
            {Boolean(caption) && (
              // Or iPhones' screen reader finds no link in it.
              <Pressable accessible={false} onPress={() => setExpanded(!isExpanded)} style={styles.caption}>
                <CustomText autoLink numberOfLines={isExpanded ? undefined : 2} openUrl={openUrl}>
                  {caption}
                </CustomText>
              </Pressable>
            )}
          </View>
        ))}
      </Carousel>
    </CardWithTab>
  );
}

const styles = StyleSheet.create({
  caption: { marginTop: 7, padding: 10, borderRadius: 10, backgroundColor: color.whiteShadeDark },
});
