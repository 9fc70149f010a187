/*
 * Shows the picture and name of an event, a club or a deal, and opens the page of the first two
 * when pressed. useSavedCard marks the deal, whose label and image come from the first order item
 * instead of entityObject. The parent can switch the press off through allowNavigation.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import type { OrderDTO } from '../../types';

interface Props {
  order: Partial<OrderDTO>;
  allowNavigation: boolean;
}

/** Who sells an order; a deal shows itself instead. */
export function OrderSeller({ order, allowNavigation }: Props) {
  const navigation = useAppNavigation();
  // An empty order has no entityType, so canOpen is false and the default id of 0 isn't navigated
  // to.
  const { entityType, entityId = 0, entityObject, useSavedCard, orderItems } = order;
  const isEvent = entityType === 'ZEL_EVENT';
  // Only the first item is looked at; without items a deal has neither name nor picture.
  const deal = orderItems?.[0]?.productOffer;
  const sellerName = isEvent ? entityObject?.name : entityObject?.zelClubName;
  const name = useSavedCard ? deal?.label : sellerName;
  // useSavedCard is asked first, so it wins over the entity type. Events and clubs keep their
  // picture under different fields, eventImage and logo.
  const picture = useSavedCard ? deal?.productBase?.image : isEvent ? entityObject?.eventImage : entityObject?.logo;

  const open = () => {
    // The else can take every other type for a club because canOpen lets only events and clubs get
    // this far.
    if (isEvent) navigation.push('SingleZelEvent', { name, zelEventId: entityId });
    else navigation.push('ZelClub', { name, zelClubId: entityId });
  };
  // A deal has no page to open from here, even when its entityType is that of an event or a club.
  const canOpen = allowNavigation && !useSavedCard && (isEvent || entityType === 'ZEL_CLUB');

  return (
    <Pressable accessibilityRole={canOpen ? 'button' : undefined} disabled={!canOpen} onPress={open} style={styles.row}>
      <CustomImage pictureUrl={picture?.small ?? picture?.default} resizeMode="cover" style={styles.picture} />
      <View style={styles.texts}>
        {!useSavedCard && (
          <CustomText size="small" color={color.grayWhite}>
            {isEvent ? 'zelEvent' : 'zelClub'}
          </CustomText>
        )}
        <CustomText bold numberOfLines={2}>
          {name}
        </CustomText>
      </View>
    </Pressable>
  );
}

/**
 * The row fills the width its parent leaves, so a button placed beside it, as in OrderCard, sits
 * at the right edge.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 65, height: 65, borderRadius: 10 },
  texts: { flex: 1 },
});
