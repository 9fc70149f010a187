/*
 * Asks the reader to describe a buddy, with both pictures side by side. The buddy comes from the
 * feed item and the reader from the store. Either picture opens that person's profile, and the
 * button opens the buddy's with a request to scroll to the traits.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { AvatarWithBorder } from '#/components/avatars/AvatarWithBorder';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import type { FeedItemOf } from '../types';

/** A buddy whom the student could say something nice about. */
export function ZelTraitStudent({ item: { object: buddy } }: { item: FeedItemOf<'zelTraitStudent'> }) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const { id, fullName, pictureUrl } = useAppSelector((state) => state.user.current);
  // Leaves out the card when there is no buddy or the buddy has no `id`, since the profile
  // couldn't be opened without one. TypeScript also relies on this check for the lines below.
  if (!buddy?.id) return null;
  // Shared by the picture, which passes false, and the button, which passes true; the flag goes
  // straight into the route.
  const openBuddy = (scrollToTraits: boolean) =>
    navigation.push('Profile', { userId: buddy.id, name: buddy.fullName, scrollToTraits });
  // The question uses the first name and falls back to the full name when that is null or
  // undefined.
  return (
    <CardWithTab type="zelTraits" coins>
      <CardHeader showCurrentUserName text={t('zelTraitStudent.subtitle')} />
      <CustomText bold size="huge" textAlign="center">
        {t('zelTraitStudent.giveBuddyCharacteristics', { name: buddy.firstName ?? buddy.fullName })}
      </CustomText>
      <View style={styles.pictures}>
        <AvatarWithBorder
          size={140}
          pictureUrl={pictureUrl}
          name={fullName}
          onPress={() => navigation.push('Profile', { userId: id, name: fullName })}
        />
        <AvatarWithBorder
          size={146}
          borderWidth={3}
          pictureUrl={buddy.pictureUrl}
          name={buddy.fullName}
          onPress={() => openBuddy(false)}
          style={styles.overlapping}
        />
      </View>
      <BasicButton
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('zelTraitStudent.giveTraits')}
        icon={<MaterialIcons name="tag-faces" size={20} color={color.white} />}
        onPress={() => openBuddy(true)}
      />
    </CardWithTab>
  );
}

/**
 * The negative margin pulls the buddy's picture 20 points over the reader's. It ends up on top
 * because it is drawn second, so swapping the two would change more than their order.
 */
const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', marginVertical: 12 },
  overlapping: { marginLeft: -20 },
});
