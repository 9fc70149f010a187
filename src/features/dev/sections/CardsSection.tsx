import { StyleSheet, View } from 'react-native';
import { Card } from '#/components/cards/Card';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CardWithHeader } from '#/components/cards/CardWithHeader';
import { CardWithTab } from '#/components/cards/CardWithTab';
import { CustomStripe } from '#/components/cards/CustomStripe';
import { InformationCard } from '#/components/cards/InformationCard';
import { TAB_COLORS } from '#/components/cards/tabColors';
import { ZeltoraGradientWrapper } from '#/components/cards/ZeltoraGradientWrapper';
import { CheckoutStepCounter } from '#/components/spare/CheckoutStepCounter';
import { StatusText } from '#/components/status/StatusText';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { Shelf } from './Shelf';

const text = <CustomText>Lördag i Västerås, med tårta och allsång.</CustomText>;
const lightText = <CustomText color={color.white}>Lördag i Västerås, med tårta och allsång.</CustomText>;

export function CardsSection() {
  return (
    <View>
      <Card>
        {text}
        <CustomStripe stripeText="Nytt" stripeColor={color.red} length={110} width={25} />
      </Card>
      <Card>
        {text}
        <CustomStripe stripeText="Utan färg" length={110} width={25} />
      </Card>
      <Card zeltoraBackground>{lightText}</Card>
      <CardWithHeader type="zelClubs" coins>
        {text}
      </CardWithHeader>
      <CardWithHeader text="Egen rubrik" darkMode>
        {lightText}
      </CardWithHeader>
      <CardWithHeader type="zelBoards" zeltoraBackground coins>
        {lightText}
      </CardWithHeader>
      {Object.keys(TAB_COLORS).map((type, index) => (
        <CardWithTab key={type} type={type} coins={index % 3 === 0} isPinned={index % 3 === 1}>
          {text}
        </CardWithTab>
      ))}
      <Card>
        <CardBodyContainerFullWidth>
          <ZeltoraGradientWrapper style={styles.wide}>{lightText}</ZeltoraGradientWrapper>
        </CardBodyContainerFullWidth>
      </Card>
      <InformationCard text="Försäljningen har inte öppnat än." style={styles.apart} />
      <Shelf title="CheckoutStepCounter" column>
        <CheckoutStepCounter numOfSteps={3} currentStep={2} stepText="Betala" />
      </Shelf>
      <Shelf title="StatusText">
        {(['default', 'blue', 'green', 'yellow', 'red', 'whiteAction'] as const).map((type) => (
          <StatusText key={type} type={type} text={type} iconType="check" />
        ))}
        <StatusText size="small" type="yellow" text="Väntar" iconType="timer" />
      </Shelf>
    </View>
  );
}

const styles = StyleSheet.create({ apart: { marginBottom: 13 }, wide: { padding: 10 } });
