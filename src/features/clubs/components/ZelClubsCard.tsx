import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import { ClubHorizontalList } from './ClubHorizontalList';
import { CreateSubClubButton } from './CreateSubClubButton';

interface Props {
  zelClubIds?: number[];
  cardTitle?: string;
  /** The club under which the student may make new ones. */
  zelClubId?: number;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

/** Clubs that belong to something else: to a university, or to another club. */
export function ZelClubsCard({ zelClubIds = [], cardTitle, zelClubId, showAllButton = false, onPressShowAll }: Props) {
  const { t } = useTranslation();
  const isEmpty = zelClubIds.length === 0;
  if (isEmpty && !zelClubId) return null;
  return (
    <CardWithHeader
      type="zelClubs"
      rightItem={
        showAllButton && (
          <CustomButton type="transparentLightAction" text={t('general.actions.showAll')} onPress={onPressShowAll} />
        )
      }
    >
      <View style={styles.column}>
        <CustomText>{isEmpty ? t('zelClubsCard.emptyText') : cardTitle || t('zelClubsCard.defaultTitle')}</CustomText>
        {!isEmpty && (
          <CardBodyContainerFullWidth>
            <ClubHorizontalList list={zelClubIds} />
          </CardBodyContainerFullWidth>
        )}
        {zelClubId && <CreateSubClubButton zelClubId={zelClubId} />}
      </View>
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 } });
