import type { FieldValues } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import type { FieldProps } from '#/components/inputs/useField';
import { useTranslation } from '#/i18n';
import { PictureField } from '../../components/PictureField';

/** What something on sale, or its shelf, looks like. */
export function ProductPictureField<Values extends FieldValues>(input: FieldProps<Values>) {
  const { t } = useTranslation();
  return (
    <View style={styles.centred}>
      <PictureField {...input} base64 header={t('zelProduct.editImageHeader')} />
    </View>
  );
}

const styles = StyleSheet.create({ centred: { alignItems: 'center' } });
