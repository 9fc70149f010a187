import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode } from 'react';
import { Pressable, type RefreshControlProps, StyleSheet, View } from 'react-native';
import { ActivityIndicator } from '#/components/status/ActivityIndicator';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/** A list in a browser can't be pulled, so it gets a button over its top. The list comes as the children. */
export function RefreshControl({
  refreshing,
  onRefresh,
  style,
  children,
}: RefreshControlProps & { children?: ReactNode }) {
  const { t } = useTranslation();
  return (
    <View style={style}>
      <View style={styles.row}>
        {refreshing ? (
          <ActivityIndicator size="small" color={color.gray} />
        ) : (
          <Pressable
            accessibilityRole="button"
            accessibilityLabel={t('general.actions.refresh')}
            hitSlop={7}
            onPress={onRefresh}
          >
            <MaterialIcons name="refresh" size={20} color={color.grayWhite} />
          </Pressable>
        )}
      </View>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ row: { height: 26, alignItems: 'center', justifyContent: 'center' } });
