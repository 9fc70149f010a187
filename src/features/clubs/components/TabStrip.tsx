import type { ReactNode } from 'react';
import { Card } from '#/components/cards/Card';
import { CardBodyContainerFullWidth } from '#/components/cards/CardBodyContainerFullWidth';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

interface Props {
  title: string;
  isEmpty: boolean;
  /** Stands there in place of an empty row. */
  emptyText?: string;
  children: ReactNode;
}

/** A row of clubs or events on the clubs tab: how they concern the student, and which they are. */
export const TabStrip = ({ title, isEmpty, emptyText, children }: Props) => (
  <Card contentStyle={{ gap: 10 }}>
    <CustomText size="large" color={color.monochrome}>
      {title}
    </CustomText>
    {isEmpty ? (
      <CustomText>{emptyText}</CustomText>
    ) : (
      <CardBodyContainerFullWidth>{children}</CardBodyContainerFullWidth>
    )}
  </Card>
);
