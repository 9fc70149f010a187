import { StyleSheet, View } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import type { ScreenProps } from '#/core/navigation/routes';
import { settings } from '#/platform/settings';

/** Where links that lead nowhere end. */
export function ErrorScreen({ navigation }: ScreenProps<'Error'>) {
  return (
    <ZeltoraGradientWrapper style={styles.screen}>
      <CustomText size="ultra" color={color.white}>
        Något har gått fel
      </CustomText>
      <CustomText size="gigantic" color={color.white} style={styles.centred}>
        {`Återkommer problemet, var god kontakta ${settings.supportEmail}`}
      </CustomText>
      <View style={styles.button}>
        <BasicButton buttonColor={color.white} size="huge" text="Stäng" onPress={() => navigation.navigate('App')} />
      </View>
    </ZeltoraGradientWrapper>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 20 },
  centred: { textAlign: 'center' },
  button: { marginTop: 30, alignItems: 'center' },
});
