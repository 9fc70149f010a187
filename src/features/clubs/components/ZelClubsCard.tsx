import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CardStatus } from '#/components/status/CardStatus';
import { CustomText } from '#/components/text/CustomText';
import type { LoadState } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { ClubHorizontalList } from './ClubHorizontalList';
import { CreateSubClubButton } from './CreateSubClubButton';

interface Props {
  zelClubIds?: number[];
  /** How asking for them went, and how to do it again. */
  state?: LoadState;
  onRetry?: () => void;
  cardTitle?: string;
  /** The club under which the student may make new ones. */
  zelClubId?: number;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

/** Clubs that belong to something else: to a university, or to another club. */
export function ZelClubsCard({
  zelClubIds = [],
  state = 'done',
  onRetry = () => undefined,
  cardTitle,
  zelClubId,
  showAllButton = false,
  onPressShowAll,
}: Props) {
  const { t } = useTranslation();
  const isEmpty = zelClubIds.length === 0;
  if (isEmpty && !zelClubId && state === 'done') return null;
  return (
    <CardWithHeader
      type="zelClubs"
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
          <CustomText>{isEmpty ? t('zelClubsCard.emptyText') : cardTitle || t('zelClubsCard.defaultTitle')}</CustomText>
          {!isEmpty && (
            <CardBodyContainerFullWidth>
              <ClubHorizontalList list={zelClubIds} />
            </CardBodyContainerFullWidth>
          )}
          {zelClubId && <CreateSubClubButton zelClubId={zelClubId} />}
        </View>
      )}
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 } });
