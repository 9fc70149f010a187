import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { FormFields } from '#/components/containers/FormFields';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';

/** What a dark modal holds: a heading, fields, and at their end the ways out. */
export const ModalPage = ({ title, children }: { title: string; children: ReactNode }) => (
  <FormFields style={styles.page}>
    <CustomText accessibilityRole="header" bold size="gigantic" textAlign="center" color={color.slateLight}>
      {title}
    </CustomText>
    {children}
  </FormFields>
);

const styles = StyleSheet.create({ page: { gap: 12, paddingHorizontal: 10, paddingVertical: 20 } });
