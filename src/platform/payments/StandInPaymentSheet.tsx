import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ownText } from '../ownTexts';
import { Modal } from '../window/Modal';

export interface StandInPayment {
  title: string;
  amount?: number;
  /** What a person can press, the usual first: its name and its text. */
  choices: Record<string, string>;
}

interface Props {
  payment: StandInPayment | null;
  /** Without a choice the sheet was closed. */
  onFinish: (choice?: string) => void;
}

export const StandInPaymentSheet = ({ payment, onFinish }: Props) => (
  <Modal visible={payment !== null} animationType="slide" onRequestClose={() => onFinish()}>
    {payment && <Choices payment={payment} onFinish={onFinish} />}
  </Modal>
);

function Choices({ payment, onFinish }: Props & { payment: StandInPayment }) {
  const { title, amount, choices } = payment;
  return (
    <View style={styles.backdrop}>
      <View style={styles.sheet}>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        {amount !== undefined && <Text style={styles.amount}>{amount} SEK</Text>}
        <Text style={styles.note}>{ownText('noMoney')}</Text>
        {Object.entries(choices).map(([choice, text], index) => (
          <SheetButton key={choice} text={text} strong={index === 0} onPress={() => onFinish(choice)} />
        ))}
        <SheetButton text={ownText('cancel')} onPress={() => onFinish()} />
      </View>
    </View>
  );
}

function SheetButton({ text, strong, onPress }: { text: string; strong?: boolean; onPress: () => void }) {
  return (
    <Pressable accessibilityRole="button" style={[styles.button, strong && styles.strongButton]} onPress={onPress}>
      <Text style={[styles.buttonText, strong && styles.strongButtonText]}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  sheet: {
    width: '100%',
    maxWidth: 430,
    gap: 12,
    padding: 24,
    paddingBottom: 36,
    borderTopLeftRadius: 24,
    borderTopRightRadius: 24,
    backgroundColor: '#fff',
  },
  title: { fontSize: 18, fontWeight: '700', textAlign: 'center', color: '#222' },
  amount: { fontSize: 32, fontWeight: '700', textAlign: 'center', color: '#222' },
  note: { fontSize: 14, textAlign: 'center', color: '#666', marginBottom: 8 },
  button: {
    minHeight: 48,
    borderRadius: 24,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#eef1f4',
  },
  strongButton: { backgroundColor: '#0a66c2' },
  buttonText: { fontSize: 16, fontWeight: '600', color: '#222' },
  strongButtonText: { color: '#fff' },
});
