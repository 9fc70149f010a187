import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { FormScrollView } from '#/platform/keyboard';

/** What a dark modal holds: a heading, fields, and at their end the ways out. */
export const ModalPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <FormScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
    <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center" color={color.slateLight}>
      {title}
    </CustomText>
    {children}
  </FormScrollView>
);

const styles = StyleSheet.create({ page: { flexGrow: 1, gap: 12, paddingHorizontal: 10, paddingVertical: 20 } });
