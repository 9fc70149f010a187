import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CustomText } from '#/components/text/CustomText';
import { useTranslation } from '#/i18n';
import { ClubHorizontalList } from './ClubHorizontalList';

interface Props {
  zelClubIds?: number[];
  cardTitle?: string;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

/** Clubs that belong to something else: to a university, or to another club. */
export function ZelClubsCard({ zelClubIds = [], cardTitle, showAllButton = false, onPressShowAll }: Props) {
  const { t } = useTranslation();
  if (zelClubIds.length === 0) return null;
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
        <CustomText>{cardTitle || t('zelClubsCard.defaultTitle')}</CustomText>
        <CardBodyContainerFullWidth>
          <ClubHorizontalList list={zelClubIds} />
        </CardBodyContainerFullWidth>
      </View>
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10 } });
