/*
 * Shows the product groups of one club or event in a card, and lets those who run the shop create
 * and edit them there. The ids come from the seller in the store, while a request made on the side
 * brings them up to date. Pressing edit on a tile passes its id up to this card, which keeps it in
 * state and opens the one edit modal that all tiles share.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CardStatus } from '#/components/status/CardStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useLoad } from '#/core/useLoad';
import { CreateButton } from '#/features/organiser/components/CreateButton';
import { CreateProductGroupModal } from '#/features/organiser/products/components/CreateProductGroupModal';
import { EditProductGroupModal } from '#/features/organiser/products/components/EditProductGroupModal';
import { useTranslation } from '#/i18n';
import { ZelProductActions } from '../actions';
import { ProductGroupHorizontalList } from './ProductGroupHorizontalList';

/**
 * One shared array, so that a seller without groups gives the list the same reference on each
 * render and not a fresh empty one.
 */
const NONE: number[] = [];

interface Props {
  /** "ZEL_CLUB" or "ZEL_EVENT" */
  entityType: string;
  /**
   * Club and event ids are looked up in separate maps, so the id means something only together
   * with entityType.
   */
  entityId: number;
  cardTitle?: string;
  /** For those who run the shop: they add to its groups and change them. */
  showAddButton?: boolean;
  /**
   * The button needs both: this flag shows it and onPressShowAll does the work.
   */
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

/** What a club or an event sells beside tickets. */
export function ProductGroupsCard({
  entityType,
  entityId,
  cardTitle,
  showAddButton = false,
  showAllButton = false,
  onPressShowAll,
}: Props) {
  const { t } = useTranslation();
  const [isEditing, setEditing] = useState(false);
  // Zero until a group is first edited. Closing the modal leaves the last id in place, so its
  // content doesn't change while it goes away.
  const [editedId, setEditedId] = useState(0);
  // Both updates come from one press and are rendered together, so the modal opens with the right
  // group already set.
  const edit = (productGroupId: number) => {
    setEditedId(productGroupId);
    setEditing(true);
  };
  const groupIds =
    useAppSelector(({ zelClub, zelEvent }) => {
      // Whatever is not "ZEL_CLUB" is looked up among the events. A seller that isn't in the store
      // yet gives undefined, which becomes the empty list.
      const seller = entityType === 'ZEL_CLUB' ? zelClub.items[entityId] : zelEvent.items[entityId];
      return seller?.productGroupIds;
    }) ?? NONE;
  // The key joins type and id, as in "ZEL_CLUB-5", because a club and an event may have the same
  // number.
  const { state, load } = useLoad(`${entityType}-${entityId}`, (cb) =>
    ZelProductActions.onGetProductGroupsRequest({ entityType, entityId }, cb),
  );
  // Groups already in the store are shown whatever the request is doing. The status takes their
  // place only when there are none and the request isn't done, so the text about having no
  // products waits for an answer.
  const isEmpty = groupIds.length === 0;
  return (
    <CardWithHeader
      type="zelShop"
      rightItem={
        showAllButton && (
          <CustomButton type="transparentLightAction" text={t('general.actions.showAll')} onPress={onPressShowAll} />
        )
      }
    >
      {isEmpty && state !== 'done' ? (
        <CardStatus state={state} onRetry={load} />
      ) : (
        <View style={styles.column}>
          <CustomText>
            {isEmpty ? t('general.text.noProductsText') : (cardTitle ?? t('zelProduct.productGroupsCardText'))}
          </CustomText>
          {!isEmpty && (
            <CardBodyContainerFullWidth>
              <ProductGroupHorizontalList idList={groupIds} isEditable={showAddButton} onEditItem={edit} />
            </CardBodyContainerFullWidth>
          )}
        </View>
      )}
      {showAddButton && (
        <>
          <View style={styles.add}>
            <CreateButton
              text={t('general.actions.createProductGroup')}
              renderModal={(modal) => (
                <CreateProductGroupModal {...modal} entityType={entityType} entityId={entityId} />
              )}
            />
          </View>
          <EditProductGroupModal
            modalVisible={isEditing}
            closeModal={() => setEditing(false)}
            productGroupId={editedId}
          />
        </>
      )}
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 }, add: { paddingVertical: 10 } });
