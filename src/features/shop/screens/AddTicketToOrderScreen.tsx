import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '#/components/theme';
import { closeScreen } from '#/core/navigation/closeScreen';
import type { ScreenProps } from '#/core/navigation/routes';
import { usePushOnce } from '#/core/navigation/usePushOnce';
import { OfferOrderForm } from '../components/OfferOrderForm';
import { QuestionCards } from '../orders/components/QuestionCards';
import { useTicketQuestions } from '../orders/useTicketQuestions';

interface BadgeProps {
  icon: ComponentProps<typeof MaterialIcons>['name'];
  isDone?: boolean;
}

const Bar = ({ isDone = false }) => <View style={[styles.bar, isDone && styles.done]} />;
const Badge = ({ icon, isDone }: BadgeProps) => (
  <View style={[styles.badge, isDone && styles.done]}>
    <MaterialIcons name={icon} size={16} color={color.white} />
  </View>
);

/** A ticket on its way to the cart, the first of the two stages of a purchase. */
export function AddTicketToOrderScreen({ route, navigation }: ScreenProps<'AddTicketToOrder'>) {
  const push = usePushOnce();
  const productOfferId = Number(route.params.productOfferId);
  const { section, control, checkAnswers, keepAnswers } = useTicketQuestions(productOfferId);
  return (
    <>
      <View style={styles.stages}>
        <Bar isDone />
        <Badge isDone icon="shopping-cart" />
        <Bar />
        <Badge icon="credit-card" />
        <Bar />
      </View>
      <OfferOrderForm
        isAlone
        productOfferId={productOfferId}
        selected={route.params.selectedProductOffers}
        checkAnswers={checkAnswers}
        onDone={(order) => {
          keepAnswers();
          // Who has gone on meanwhile finds it in the cart.
          if (order && navigation.isFocused()) push('ShoppingCart', { popCount: 2 });
          else closeScreen(navigation);
        }}
      >
        {section.data.length > 0 && (
          <View style={styles.questions}>
            <QuestionCards sections={[section]} section={section} control={control} />
          </View>
        )}
      </OfferOrderForm>
    </>
  );
}

const styles = StyleSheet.create({
  questions: { gap: 10, paddingTop: 20, paddingHorizontal: 10 },
  stages: { flexDirection: 'row', alignItems: 'center', backgroundColor: color.white },
  bar: { flex: 1, height: 4, backgroundColor: color.monochrome },
  badge: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.monochrome,
  },
  done: { backgroundColor: color.azureBlue },
});
