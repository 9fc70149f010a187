import { valibotResolver } from '@hookform/resolvers/valibot';
import { useFormState } from 'react-hook-form';
import { StyleSheet, View } from 'react-native';
import * as v from 'valibot';
import { CustomButton } from '#/components/buttons/CustomButton';
import { EditButton } from '#/components/buttons/EditButton';
import { LockedWhile } from '#/components/containers/LockedWhile';
import { FormTextInput } from '#/components/inputs/FormTextInput';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useForm } from '#/core/useForm';
import { useSend } from '#/core/useSend';
import { ZelProductActions } from '#/features/shop/actions';
import { useTranslation } from '#/i18n';
import { CheckoutFact } from './CheckoutFact';

interface Props {
  orderId: number;
  recipientEmail?: string;
  disabled: boolean;
  /** The field is open: what stands in it does not count before it is saved. */
  editing: boolean;
  setEditing: (editing: boolean) => void;
}

const schema = v.object({ email: v.pipe(v.string(), v.trim(), v.email()) });

/** The address for the suppliers' accounts and the receipt, and a field to change it. */
export function CheckoutEmail({ orderId, recipientEmail, disabled, editing, setEditing }: Props) {
  const { t } = useTranslation();
  const [update, updating] = useSend(ZelProductActions.onUpdateOrderRequest);
  const { control, handleSubmit } = useForm({
    resolver: valibotResolver(schema),
    mode: 'onChange',
    values: { email: recipientEmail ?? '' },
  });
  const { errors } = useFormState({ control });
  const save = handleSubmit(({ email }) =>
    update({ orderId, recipientEmail: email }, { onDone: () => setEditing(false) }),
  );

  return (
    <>
      <CheckoutFact
        icon="receipt-text-outline"
        title={t('zelProduct.registrationAndReceiptMail')}
        text={recipientEmail || t('general.actions.addEmail')}
        action={!editing && <EditButton text={false} onPress={disabled ? undefined : () => setEditing(true)} />}
      />
      {editing && (
        <View style={styles.form}>
          <CustomText bold color={errors.email ? color.red : color.grayDark}>
            {t('zelProduct.mailForRegistrationAndReceipt')}
          </CustomText>
          <View style={styles.row}>
            <LockedWhile isSaving={updating} style={styles.field}>
              <FormTextInput
                autoFocus
                control={control}
                name="email"
                multiline={false}
                keyboardType="email-address"
                placeholder={t('general.actions.enterEmail')}
              />
            </LockedWhile>
            <CustomButton type="blue" text={t('general.actions.save')} loading={updating} onPress={save} />
          </View>
        </View>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  form: { gap: 5 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  field: { flex: 1 },
});
