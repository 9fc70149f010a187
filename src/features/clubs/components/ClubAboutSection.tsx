/*
 * Renders a card with a club's description and, under it, a sideways strip of the membership
 * offers that pass a check on their sales date. The club is read from the store by its id, so the
 * card shows up once the store holds a description for it. The tiles and the button below the
 * strip share one handler, which opens the club's list of offers.
 */
import { FlatList, Pressable, StyleSheet } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { Card } from '#/components/cards/Card';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { BackgroundImage } from '#/components/images/BackgroundImage';
import { CustomText } from '#/components/text/CustomText';
import { ReadMoreText } from '#/components/text/ReadMoreText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { getDateDiffFromNow } from '#/core/dateTimeUtils';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';

interface Props {
  zelClubId: number;
  openUrl: (url: string) => void;
}

/** What the club says of itself, and the memberships that it offers. */
export function ClubAboutSection({ zelClubId, openUrl }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  // An id that the store does not hold falls back to an empty object, so the destructuring cannot
  // throw and the defaults apply.
  const {
    zelClubName: name = '',
    about,
    membershipOffers = [],
  } = useAppSelector(({ zelClub }) => zelClub.items[zelClubId]) ?? {};
  // Without a description nothing is drawn, and the offers go with it. The hooks stand above this
  // return because React needs them called in the same order on each render.
  if (!about) return null;
  // A difference of exactly 0 still counts as on offer. The check runs on render only, so an offer
  // that runs out meanwhile stays until the next one.
  const offers = membershipOffers.filter(({ salesToDate }) => getDateDiffFromNow(salesToDate) >= 0);
  // Takes no offer id: whichever tile is tapped, the same list opens.
  const showOffers = () => navigation.push('MembershipOffers', { name, zelClubId });

  return (
    <Card contentStyle={styles.column}>
      <CustomText accessibilityRole="header" bold>
        {t('zelClub.about.title', { name })}
      </CustomText>
      <ReadMoreText numberOfLines={5} autoLink openUrl={openUrl}>
        {about}
      </ReadMoreText>
      {offers.length > 0 && (
        <>
          <CustomText accessibilityRole="header" bold>
            {t('zelClub.membershipOffers')}
          </CustomText>
          <CustomText>{t('zelClub.membershipOffersDescription', { name })}</CustomText>
          <CardBodyContainerFullWidth>
            <FlatList
              horizontal
              data={offers}
              keyExtractor={({ id }) => String(id)}
              showsHorizontalScrollIndicator={false}
              contentContainerStyle={styles.strip}
              renderItem={({ item }) => (
                <Pressable
                  accessibilityRole="link"
                  accessibilityLabel={item.name}
                  onPress={showOffers}
                  style={styles.tile}
                >
                  <BackgroundImage pictureUrl={item.logo?.default} style={styles.picture}>
                    <CustomText bold size="large" numberOfLines={3} textAlign="center" color={color.white}>
                      {item.name}
                    </CustomText>
                  </BackgroundImage>
                </Pressable>
              )}
            />
          </CardBodyContainerFullWidth>
          <CustomButton type="blue" text={t('zelClub.showAllOffers')} onPress={showOffers} style={styles.centred} />
        </>
      )}
    </Card>
  );
}

/**
 * On a window 400 wide a tile is 220 by 110, so the second tile is cut off at the edge and shows
 * that the strip scrolls.
 */
const TILE_WIDTH = 0.55 * WINDOW_WIDTH;

/**
 * The tile hides its overflow because the picture inside would otherwise cover the rounded
 * corners.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  strip: { gap: 10, paddingHorizontal: constant.CARD_PADDING },
  tile: { borderRadius: 12, overflow: 'hidden' },
  picture: { width: TILE_WIDTH, height: TILE_WIDTH / 2, paddingVertical: 5 },
  centred: { alignSelf: 'center' },
});
