import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CardStatus } from '#/components/status/CardStatus';
import { CustomText } from '#/components/text/CustomText';
import { useAppSelector } from '#/core/hooks';
import type { LoadState } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { CreateZelEventButton } from './CreateZelEventButton';
import { EventHorizontalList } from './EventHorizontalList';

interface Props {
  zelEventIds?: number[];
  /** How asking for them went, and how to do it again. */
  state?: LoadState;
  onRetry?: () => void;
  cardTitle?: string;
  /** The club for which the student may make events. */
  zelClubId?: number;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

/** What a club, a company or a university has ahead. */
export function ZelEventsCard({
  zelEventIds = [],
  state = 'done',
  onRetry = () => undefined,
  cardTitle,
  zelClubId,
  showAllButton = false,
  onPressShowAll,
}: Props) {
  const { t } = useTranslation();
  const isEmpty = useAppSelector(({ zelEvent }) => !zelEventIds.some((id) => zelEvent.items[id]));
  return (
    <CardWithHeader
      type="zelEvents"
      rightItem={
        showAllButton && (
          <CustomButton type="transparentLightAction" text={t('general.actions.showAll')} onPress={onPressShowAll} />
        )
      }
    >
      {isEmpty && state !== 'done' ? (
        <CardStatus failed={state === 'failed'} onRetry={onRetry} />
      ) : (
        <View style={styles.column}>
          <CustomText>
            {isEmpty ? t('zelEventsCard.emptyText') : cardTitle || t('zelEventsCard.defaultTitle')}
          </CustomText>
          {!isEmpty && (
            <CardBodyContainerFullWidth>
              <EventHorizontalList list={zelEventIds} />
            </CardBodyContainerFullWidth>
          )}
          {zelClubId && <CreateZelEventButton zelClubId={zelClubId} />}
        </View>
      )}
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10, paddingBottom: 10 } });
