import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import { type ScrollView, type StyleProp, StyleSheet, type View, type ViewStyle } from 'react-native';
import { RevealField } from '#/components/inputs/RevealField';
import { FormScrollView } from '#/platform/window/keyboard';
import { LockedWhile } from './LockedWhile';

/** An input that is brought into sight keeps what stands over it. */
const LABEL = 40;

interface Props {
  ref?: Ref<ScrollView>;
  isSaving?: boolean;
  /** Of the box around the fields. */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A form longer than the screen. The first field that holds it back is brought into sight. */
export function FormFields({ ref, isSaving = false, style, children }: Props) {
  const scroll = useRef<ScrollView>(null);
  const fields = useRef<View>(null);
  useImperativeHandle(ref, () => scroll.current as ScrollView);
  const reveal = (input: View) => {
    if (fields.current) input.measureLayout(fields.current, (_, top) => scroll.current?.scrollTo({ y: top - LABEL }));
  };
  return (
    <RevealField value={reveal}>
      <FormScrollView ref={scroll} showsVerticalScrollIndicator={false} contentContainerStyle={styles.whole}>
        <LockedWhile ref={fields} isSaving={isSaving} style={[styles.whole, style]}>
          {children}
        </LockedWhile>
      </FormScrollView>
    </RevealField>
  );
}

const styles = StyleSheet.create({ whole: { flexGrow: 1 } });
