import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomIcon, icons } from '#/components/icons/CustomIcon';
import * as drawings from '#/components/icons/iconsIndex';
import { TabIcon, tabIcons } from '#/components/spare/TabIcon';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { Shelf } from './Shelf';

const { CustomIcon: _, ...pictures } = drawings;

export function IconsSection() {
  return (
    <>
      <Shelf title="CustomIcon, by key">
        {Object.keys(icons).map((name) => (
          <View key={name} style={styles.cell}>
            <CustomIcon name={name} size={29} color={color.azureBlue} />
            <CustomText size="tiny" textAlign="center">
              {name}
            </CustomText>
          </View>
        ))}
      </Shelf>
      <Shelf title="TabIcon, by name">
        {Object.keys(tabIcons).map((name) => (
          <View key={name} style={styles.cell}>
            <TabIcon name={name} size={29} color={color.azureBlue} />
            <CustomText size="tiny" textAlign="center">
              {name}
            </CustomText>
          </View>
        ))}
      </Shelf>
      <Shelf title="Drawings" dark>
        {Object.entries(pictures).map(([name, drawing]) => {
          const Drawing = drawing as ComponentType<{ size: number; color: string }>;
          return (
            <View key={name} style={styles.wide}>
              <Drawing size={60} color={color.white} />
              <CustomText size="tiny" textAlign="center" color={color.white}>
                {name}
              </CustomText>
            </View>
          );
        })}
      </Shelf>
    </>
  );
}

const styles = StyleSheet.create({
  cell: { width: 78, alignItems: 'center', gap: 3 },
  wide: { minWidth: 78, maxWidth: '100%', alignItems: 'center', gap: 3, overflow: 'hidden' },
});
