/*
 * Lists a board's pictures in a grid, with a card for the board above and a footer or an empty
 * text below. One flag, isHandling, switches the whole grid between opening and removing:
 * BoardCard gets its setter, and renderItem gives each GridPicture either onPress or onRemove. A
 * removal runs from GridPicture through a question to the delete request. No copy of the pictures
 * is held here, so one disappears when the collection prop arrives without it.
 */
import { type ReactElement, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { askBefore } from '#/core/askBefore';
import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { tellFailure } from '#/core/requests/tellFailure';
import { useTranslation } from '#/i18n';
import { InspirationActions } from '../../actions';
import type { InspirationDTO, StoredCollection } from '../../types';
import { BoardCard } from './BoardCard';
import { GridPicture } from './GridPicture';

/** A board with its pictures. */
export type Board = Omit<StoredCollection, 'inspirations'> & { inspirations: InspirationDTO[] };

interface Props {
  collection: Board;
  /** An employer's board: nobody edits it here. */
  companyGallary?: boolean;
  /** Stands under the pictures. */
  footer?: ReactElement;
}

/** The pictures of a board in two columns. Its owner can take pictures off it. */
export function CollectionGridScene({ collection, companyGallary = false, footer }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const userId = useAppSelector((state) => state.user.current.id);
  const [isHandling, setHandling] = useState(false);
  // The check on userId matters: with no user id and a board without a student, both sides of the
  // comparison would be undefined, and the visitor would count as the owner.
  const isOwner = !companyGallary && Boolean(userId) && collection.student?.id === userId;

  // Both routes get the same parameters. The pressed picture is named by its id, not by its
  // position in the grid.
  const open = (picture: InspirationDTO) =>
    navigation.push(companyGallary ? 'ZelFactorImage' : 'Image', {
      initialInspirationId: picture.id,
      fetchCollection: false,
      collectionId: collection.id,
    });
  const remove = (picture: InspirationDTO) =>
    dispatch(
      InspirationActions.onDeleteInspirationRequest(
        { collectionId: collection.id, inspirationId: picture.id },
        tellFailure,
      ),
    );
  // The removal is handed over as a callback, so pressing the cross sends nothing by itself.
  const askBeforeRemoving = (picture: InspirationDTO) =>
    askBefore(t('inspirationCollection.confirmDelete.title'), t('inspirationCollection.confirmDelete.body'), () =>
      remove(picture),
    );

  // The footer depends on the pictures: an empty board shows its text in that place, and a footer
  // that was passed in is left out.
  return (
    <FlatList
      data={collection.inspirations}
      numColumns={2}
      keyExtractor={({ id }) => String(id)}
      showsVerticalScrollIndicator={false}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.list}
      renderItem={({ item }) => (
        <GridPicture
          picture={item}
          onPress={isHandling ? undefined : () => open(item)}
          onRemove={isHandling ? () => askBeforeRemoving(item) : undefined}
        />
      )}
      ListHeaderComponent={
        <BoardCard
          board={collection}
          companyGallary={companyGallary}
          isOwner={isOwner}
          isHandling={isHandling}
          setHandling={setHandling}
        />
      }
      ListFooterComponent={
        collection.inspirations.length > 0 ? (
          footer
        ) : (
          <CustomText bold size="huge" textAlign="center" color={color.monochrome} style={styles.empty}>
            {t(companyGallary ? 'feed.emptyFactor' : 'feed.emptyBoard')}
          </CustomText>
        )
      }
    />
  );
}

const styles = StyleSheet.create({ list: { padding: 8 }, empty: { marginTop: 30 } });
