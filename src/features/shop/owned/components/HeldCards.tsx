import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { Carousel } from '#/components/containers/Carousel';
import { LoadStatus } from '#/components/status/LoadStatus';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_WIDTH } from '#/core/constants';
import type { useLoad } from '#/core/useLoad';

interface Props extends ReturnType<typeof useLoad>, Pick<ComponentProps<typeof Carousel>, 'aside' | 'dots'> {
  /** One for each thing that is held. */
  cards: ReactNode[];
  /** What it says where there is none. */
  empty: string;
}

/** Bought tickets and products in the middle of a screen, one at a time, ready to be shown. */
export const HeldCards = ({ cards, empty, state, load, aside = { scale: 0.95 }, dots }: Props) => (
  // A card can be higher than a small phone, and its code has to be seen whole.
  <ScrollView
    showsVerticalScrollIndicator={false}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={styles.middle}
  >
    {cards.length > 0 ? (
      <Carousel width={WINDOW_WIDTH - 50} gap={0} peek={25} aside={aside} dots={dots}>
        {cards}
      </Carousel>
    ) : state === 'done' ? (
      <CustomText size="huge" textAlign="center">
        {empty}
      </CustomText>
    ) : (
      <LoadStatus state={state} onRetry={load} />
    )}
  </ScrollView>
);

const styles = StyleSheet.create({ middle: { flexGrow: 1, justifyContent: 'center', paddingBottom: 40 } });
