import { View } from 'react-native';
import { Carousel } from '#/components/containers/Carousel';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import { useTranslation } from '#/i18n';
import { EmptyCard } from './EmptyCard';
import { UserCard } from './UserCard';
import { WarningBanner } from './WarningBanner';

interface Props {
  onAddCard: () => void;
  addLoading: boolean;
}

const CARD = WINDOW_WIDTH - 70;

/** The saved cards side by side, the one that pays first, and after them the place for another. */
export function SavedCardCarousel({ onAddCard, addLoading }: Props) {
  const { t } = useTranslation();
  const savedCards = useAppSelector(({ user }) => user.savedCards);
  const cards = [...savedCards].sort((a, b) => Number(b.selected) - Number(a.selected));
  return (
    <View>
      <Carousel width={CARD} gap={20} peek={25} dots={cards.length > 0 ? 'growing' : 'none'}>
        {[
          ...cards.map(({ savedCardId }) => <UserCard key={savedCardId} savedCardId={savedCardId} cardWidth={CARD} />),
          <EmptyCard key="add" cardWidth={CARD} onAddCard={onAddCard} addIsLoading={addLoading} />,
        ]}
      </Carousel>
      {cards.length === 0 && (
        <WarningBanner text={t('zelWallet.saveCardAmountReservationInfo')} style={{ margin: 10 }} />
      )}
    </View>
  );
}
