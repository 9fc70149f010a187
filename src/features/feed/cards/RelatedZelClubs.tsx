import { Pressable, StyleSheet } from 'react-native';
import { Avatar } from '#/components/avatars/Avatar';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { CardStrip } from '../components/CardStrip';
import type { FeedItemOf } from '../types';

/** Clubs that may be of interest. */
export function RelatedZelClubs({ item }: { item: FeedItemOf<'relatedZelClubs'> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const clubs = item.objects?.filter(({ zelClubName }) => zelClubName) ?? [];
  if (clubs.length === 0) return null;
  return (
    <CardWithTab type="zelClubs">
      <CardHeader text={t('zelClub.recommendedZelClubs')} />
      <CardStrip>
        {clubs.map(({ id, zelClubId = id, zelClubName, logo }) => (
          <Pressable
            key={zelClubId}
            accessibilityRole="button"
            accessibilityLabel={zelClubName}
            onPress={() => navigation.push('ZelClub', { zelClubId, name: zelClubName })}
            style={styles.tile}
          >
            <Avatar pictureUrl={logo?.default ?? logo?.small} size={90} />
            <CustomText bold numberOfLines={2} textAlign="center">
              {zelClubName}
            </CustomText>
          </Pressable>
        ))}
      </CardStrip>
    </CardWithTab>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 150,
    alignItems: 'center',
    gap: 7,
    padding: 12,
    borderRadius: 12,
    backgroundColor: color.whiteShadeDark,
  },
});
