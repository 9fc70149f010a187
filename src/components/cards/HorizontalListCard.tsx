import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { CardStatus } from '#/components/status/CardStatus';
import { CustomText } from '#/components/text/CustomText';
import type { LoadState } from '#/core/useLoad';
import { useTranslation } from '#/i18n';
import { CardBodyContainerFullWidth } from './CardBodyContainerFullWidth';
import { CardWithHeader } from './CardWithHeader';

export interface HorizontalListCardProps {
  /** How asking for what the card lists went, and how to do it again. */
  state?: LoadState;
  onRetry?: () => void;
  showAllButton?: boolean;
  onPressShowAll?: () => void;
}

interface Props extends HorizontalListCardProps {
  type: ComponentProps<typeof CardWithHeader>['type'];
  isEmpty: boolean;
  /** Over the list, or in its place. */
  text: string;
  /** Makes one more. */
  action: ReactNode;
  children: ReactNode;
}

/** A card around a row of things that belong together. */
export function HorizontalListCard({
  type,
  isEmpty,
  state = 'done',
  onRetry = () => undefined,
  showAllButton = false,
  onPressShowAll,
  text,
  action,
  children,
}: Props) {
  const { t } = useTranslation();
  return (
    <CardWithHeader
      type={type}
      rightItem={
        showAllButton && (
          <CustomButton type="transparentLightAction" text={t('general.actions.showAll')} onPress={onPressShowAll} />
        )
      }
    >
      {isEmpty && state !== 'done' ? (
        <CardStatus state={state} onRetry={onRetry} />
      ) : (
        <View style={styles.column}>
          <CustomText>{text}</CustomText>
          {!isEmpty && <CardBodyContainerFullWidth>{children}</CardBodyContainerFullWidth>}
          {action}
        </View>
      )}
    </CardWithHeader>
  );
}

const styles = StyleSheet.create({ column: { gap: 10, paddingBottom: 10 } });
