import { View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { CreateButton } from '#/features/organiser/components/CreateButton';
import { CreateProductGroupModal } from '#/features/organiser/products/components/CreateProductGroupModal';
import { useTranslation } from '#/i18n';

interface Props {
  cardTitle?: string;
  /** Whose products are meant; the club wins. */
  zelClubId?: number;
  zelEventId?: number;
  /** For those who run the shop. */
  showAddButton?: boolean;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

/** Says whether a club or an event has anything to sell. */
export function ProductsCard({
  cardTitle,
  zelClubId,
  zelEventId = 0,
  showAddButton = false,
  showAllButton = false,
  onPressShowAll,
}: Props) {
  const { t } = useTranslation();
  const hasProducts = useAppSelector(({ zelClub, zelEvent }) => {
    const seller = zelClubId ? zelClub.items[zelClubId] : zelEvent.items[zelEventId];
    return Boolean(seller?.zelProducts?.length);
  });
  return (
    <CardWithHeader
      type="zelProducts"
      rightItem={
        showAllButton && (
          <CustomButton type="transparentLightAction" text={t('general.actions.showAll')} onPress={onPressShowAll} />
        )
      }
    >
      <CustomText>
        {hasProducts ? (cardTitle ?? t('zelClub.productsCardTitle')) : t('general.text.noProductsText')}
      </CustomText>
      {showAddButton && (
        <View style={{ paddingVertical: 10 }}>
          <CreateButton
            text={t('general.actions.createProductGroup')}
            renderModal={(modal) => (
              <CreateProductGroupModal
                {...modal}
                entityType={zelClubId ? 'ZEL_CLUB' : 'ZEL_EVENT'}
                entityId={zelClubId || zelEventId}
              />
            )}
          />
        </View>
      )}
    </CardWithHeader>
  );
}
