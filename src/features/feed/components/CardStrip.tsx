import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';

/** Suggestions side by side, from edge to edge of their card. */
export const CardStrip = ({ children }: { children: ReactNode }) => (
  <CardBodyContainerFullWidth>
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={{ gap: 10, padding: 10 }}>
      {children}
    </ScrollView>
  </CardBodyContainerFullWidth>
);
