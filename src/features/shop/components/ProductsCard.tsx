/*
 * Shows a card with a single line of text, chosen by whether the seller's record in the store
 * lists any products. Nothing is fetched here, so a seller whose record is not in the store reads
 * as having none.
 */
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';

interface Props {
  /**
   * Stands in the body of the card, and only when there are products.
   */
  cardTitle?: string;
  /** Whose products are meant; the club wins. */
  zelClubId?: number;
  zelEventId?: number;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

/** Says whether a club or an event has anything to sell. */
export function ProductsCard({ cardTitle, zelClubId, zelEventId = 0, showAllButton = false, onPressShowAll }: Props) {
  const { t } = useTranslation();
  // The selector gives a boolean and not the list, so other changes to the record cause no new
  // render.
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
    </CardWithHeader>
  );
}
