/*
 * Draws boards as a horizontal row of tiles that act like radio buttons, or a hint with a create
 * button when there are none. The choice is not held here: the parent passes the selected id in
 * and receives the next one through `select`. The chosen tile is faded and gets a check mark on
 * top.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { ImageBoard } from '#/components/images/ImageBoard';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CreateCollectionButton } from '../../components/CreateCollectionButton';
import type { InspirationCollectionSummary } from '../../types';

interface Props {
  collections: InspirationCollectionSummary[];
  selectedCollection?: number;
  /**
   * Receives undefined when the choice is taken back, so the parent must allow for having no
   * board.
   */
  select: (id: number | undefined) => void;
}

/**
 * Both the width of a tile and the size of the picture board in it, so the two stay aligned.
 */
const TILE = 135;

/** The student's boards side by side, one of them to be chosen. */
export function CollectionSlider({ collections, selectedCollection, select }: Props) {
  const { t } = useTranslation();
  // Comes after the translation hook, which has to run on every render, whether there are boards
  // or not.
  if (collections.length === 0) {
    return (
      <View style={styles.none}>
        <CustomText textAlign="center" color={color.slate}>
          {t('userProfile.zelBoard.emptyText')}
        </CustomText>
        <CreateCollectionButton align="center" />
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      style={styles.strip}
      contentContainerStyle={styles.row}
    >
      {collections.map(({ id, title, hobby, inspirations }) => {
        // Decides the look and what a press does. With board 5 chosen, pressing 5 selects
        // undefined and pressing 8 selects 8. While nothing is selected no id matches, so no tile
        // is marked.
        const isChosen = id === selectedCollection;
        // A board without a hobby gets a single space as its first line, which holds the place so
        // that its pictures stay level with those of the other tiles. No more than four pictures
        // are passed on, and an inspiration without an image leaves an undefined entry in the
        // list.
        return (
          <Pressable
            key={id}
            accessibilityRole="radio"
            accessibilityLabel={title}
            aria-checked={isChosen}
            onPress={() => select(isChosen ? undefined : id)}
          >
            <View style={[styles.tile, isChosen && styles.faded]}>
              <CustomText fontStyle="italic" numberOfLines={1} color={color.slate}>
                {hobby?.hobbyId ? t.dynamic(`general.tagList.${hobby.hobbyId}`, hobby.hobbyName ?? ' ') : ' '}
              </CustomText>
              <ImageBoard
                size={TILE}
                emptyDarkMode
                emptyIconSize={23}
                pictureUrlList={inspirations.slice(0, 4).map(({ image }) => image?.small)}
              />
              <CustomText bold numberOfLines={2} color={color.slateLight}>
                {title}
              </CustomText>
            </View>
            {isChosen && (
              <View style={styles.badge}>
                <MaterialIcons name="check" size={15} color={color.white} />
              </View>
            )}
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The margin of -10 on the strip and the padding of 10 in the row cancel out: the first tile lines
 * up with the page at rest, yet tiles scroll right up to the edge. The badge hangs 5 over its
 * tile, within the gap of 10 to the next.
 */
const styles = StyleSheet.create({
  none: { gap: 10 },
  // From edge to edge of the page.
  strip: { flexGrow: 0, marginHorizontal: -10 },
  row: { gap: 10, paddingHorizontal: 10 },
  tile: { width: TILE, gap: 4 },
  faded: { opacity: 0.3 },
  badge: {
    position: 'absolute',
    top: 15,
    right: -5,
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.azureBlue,
  },
});
