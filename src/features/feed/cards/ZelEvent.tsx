/*
 * Presents one event as a square poster with its name and organiser on top, followed by hobby tags
 * and a button. The poster and the button lead to the same screen, but the button asks it to
 * scroll to the tickets.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { BasicImage } from '#/components/images/BasicImage';
import { Separator } from '#/components/lists/Separator';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';
import { CardHeader } from '../components/CardHeader';
import { HobbyTags } from '../components/HobbyTags';
import type { EventTeaser } from '../types';

/** Invites to an event. */
export function ZelEvent({ zelEvent }: { zelEvent?: EventTeaser | null }) {
  const { t } = useTranslation();
  const { push } = useAppNavigation();
  // Takes care of both null and undefined, so a caller may pass on a teaser that isn't there.
  if (!zelEvent) return null;
  const { zelEventId, name, eventImage, zelClub, company, hobbies } = zelEvent;
  // Used by the poster alone. The button pushes its own route, as it adds `scrollToTickets`.
  const open = () => push('SingleZelEvent', { zelEventId, name });
  // The club's name goes before the company's. `??` passes over null and undefined only, so an
  // empty club name would still be shown in place of the company's.
  return (
    <CardWithTab type="zelEvent">
      <CardHeader zelClub={zelClub} company={company} text={t('zelEventCard.subtitle')} />
      <Pressable accessibilityRole="button" accessibilityLabel={name} onPress={open} style={styles.poster}>
        <BasicImage pictureUrl={eventImage?.large} resizeMode="cover" priority="high" style={StyleSheet.absoluteFill} />
        <View style={styles.overlay}>
          <CustomText bold fontSize={30} color={color.white} textAlign="center">
            {name}
          </CustomText>
          <CustomText bold size="large" color={color.white} textAlign="center">
            {zelClub?.zelClubName ?? company?.companyName}
          </CustomText>
        </View>
      </Pressable>
      <HobbyTags hobbies={hobbies} />
      <Separator margin={7} />
      <BasicButton
        buttonColor={color.azureBlue}
        textColor={color.white}
        text={t('zelEventCard.buttonText')}
        onPress={() => push('SingleZelEvent', { zelEventId, name, scrollToTickets: true })}
      />
    </CardWithTab>
  );
}

/**
 * `aspectRatio` gives the poster its height, as the picture fills it absolutely and adds none. The
 * overlay comes after the picture and so lies on top of it, darkening it by half so that the white
 * text can be read.
 */
const styles = StyleSheet.create({
  poster: { width: '100%', aspectRatio: 1, borderRadius: 10, overflow: 'hidden', marginBottom: 5 },
  overlay: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: 15,
    backgroundColor: 'rgba(1,1,1,0.5)',
  },
});
