import type { ReactNode, Ref } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { CustomImage } from '#/components/images/CustomImage';
import { Separator } from '#/components/lists/Separator';
import { CustomSlideUp } from '#/components/sheets/CustomSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { CustomText } from '#/components/text/CustomText';
import { WINDOW_HEIGHT } from '#/core/constants';
import { useTranslation } from '#/i18n';
import type { UserProductSubscriptionDTO } from '../types';
import { useSubscription } from '../useSubscription';
import { WarningBanner } from './WarningBanner';

interface Props {
  slideUpRef: Ref<SlideUpHandle>;
  title: string;
  subscriptionId: number;
  /** What stands beside a service: how it is, or what can be done with it. */
  action: (service: UserProductSubscriptionDTO) => ReactNode;
  warning?: (service: UserProductSubscriptionDTO) => string | undefined;
}

/** The suppliers' services that a subscription holds. */
export function ServicesSlideUp({ slideUpRef, title, subscriptionId, action, warning }: Props) {
  const { t } = useTranslation();
  const { userProductSubscriptions } = useSubscription(subscriptionId);
  return (
    <CustomSlideUp slideUpRef={slideUpRef} title={title} height={0.6 * WINDOW_HEIGHT} containerPaddingHorizontal={0}>
      <FlatList
        data={userProductSubscriptions}
        keyExtractor={({ userProductSubscriptionId }) => String(userProductSubscriptionId)}
        ItemSeparatorComponent={Separator}
        renderItem={({ item }) => (
          <View style={styles.service}>
            <View style={styles.row}>
              <CustomImage
                pictureUrl={item.image?.default}
                resizeMode="cover"
                emptyIconSize={20}
                style={styles.picture}
              />
              <CustomText bold numberOfLines={2} style={styles.title}>
                {item.title || t('subscription.noName')}
              </CustomText>
              {action(item)}
            </View>
            {warning?.(item) && <WarningBanner text={warning(item)} />}
          </View>
        )}
      />
    </CustomSlideUp>
  );
}

const styles = StyleSheet.create({
  service: { gap: 10, paddingVertical: 10, paddingHorizontal: 15 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  picture: { width: 40, height: 40, borderRadius: 10 },
  title: { flex: 1 },
});
