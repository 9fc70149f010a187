/*
 * Shows a card that explains the tie between employers and students, until its tour counts as
 * taken. The useTour hook, under the key 'employer-profile', both decides whether the card is
 * drawn and supplies the handler of its button. The card keeps no state of its own and takes no
 * props, so a parent can place it without any condition.
 */
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { Card } from '#/components/cards/Card';
import { CustomIcon } from '#/components/icons/CustomIcon';
import { HeartWithIcon } from '#/components/icons/HeartWithIcon';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useTour } from '#/features/profile/useTour';
import { useTranslation } from '#/i18n';

/**
 * The width inside the white panel: the window less the screen and card padding on both sides,
 * less the panel's own padding of 10 on each side, which makes the 20. The three icons take 1/4,
 * 1/2.5 and 1/4.5 of it, about 87 percent together, and the rest becomes the space between them.
 * Larger shares would make the row overflow.
 */
const WIDTH = WINDOW_WIDTH - 2 * (constant.SCREEN_PADDING + constant.CARD_PADDING) - 20;

/** Tells the student once what employers and students have of each other here. */
export function EmployerTourCard() {
  const { t } = useTranslation();
  // The key names this tour, so another card that used the same one would share its state.
  const { isTaken, take } = useTour('employer-profile');
  if (isTaken) return null;
  return (
    <Card zeltoraBackground contentStyle={styles.column}>
      <View style={styles.panel}>
        <View style={styles.ends}>
          <CustomText bold>{t('companyScreen.tour.employers')}</CustomText>
          <CustomText bold>{t('companyScreen.tour.students')}</CustomText>
        </View>
        <View style={[styles.ends, styles.feet]}>
          <CustomIcon name="zelEmployer" size={WIDTH / 4} color={color.azureBlue} />
          <HeartWithIcon size={WIDTH / 2.5} />
          <CustomIcon name="zelStudent" size={WIDTH / 4.5} color={color.azureBlue} />
        </View>
      </View>
      <CustomText bold textAlign="center" color={color.white}>
        {t('companyScreen.tour.title')}
      </CustomText>
      {[t('companyScreen.tour.interest'), t('companyScreen.tour.follow')].map((text) => (
        <View key={text} style={styles.line}>
          <MaterialIcons name="check" size={22} color={color.white} />
          <CustomText color={color.white} style={styles.text}>
            {text}
          </CustomText>
        </View>
      ))}
      <BasicButton buttonColor={color.white} text="Love it!" onPress={take} style={styles.button} />
    </Card>
  );
}

/**
 * The icons differ in size, and flex-end stands them on a common lower edge. The flex of the text
 * makes a long line wrap beside its check mark instead of running out of the card.
 */
const styles = StyleSheet.create({
  column: { gap: 10 },
  panel: { gap: 5, padding: 10, borderRadius: 12, backgroundColor: color.white },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  feet: { alignItems: 'flex-end' },
  line: { flexDirection: 'row', gap: 7 },
  text: { flex: 1 },
  button: { alignSelf: 'center' },
});
