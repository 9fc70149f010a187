import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { color, constant } from '#/components/theme';
import { AboveKeyboard, FormScrollView } from '#/platform/window/keyboard';

interface Props {
  header: ReactNode;
  /** Stands in place of the content while something is edited. */
  editor?: ReactNode;
  children: ReactNode;
}

/** The dark window in which pictures are looked at. */
export function ViewerFrame({ header, editor, children }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={styles.frame}>
      {header}
      {/* What was written there is still there afterwards. */}
      <AboveKeyboard bottomInset={bottom} style={Boolean(editor) && styles.hidden}>
        {children}
      </AboveKeyboard>
      {editor && <FormScrollView contentContainerStyle={styles.editor}>{editor}</FormScrollView>}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: color.blackLight },
  hidden: { display: 'none' },
  editor: { padding: constant.CARD_PADDING },
});
