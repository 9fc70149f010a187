import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ReactNode, Ref } from 'react';
import { Pressable, StyleSheet, type View } from 'react-native';
import { tightSize } from '#/components/buttons/tightSize';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';

interface OnboardingSelectInputProps {
  ref?: Ref<View>;
  textValue: string;
  /** At the left. */
  icon?: ReactNode;
  onPress?: () => void;
}

const HEIGHT = constant.BUTTON_HEIGHTS.large;

/** The translucent pill that stands for a select field during onboarding. */
export function OnboardingSelectInput({ ref, textValue, icon, onPress }: OnboardingSelectInputProps) {
  return (
    <Pressable
      ref={ref}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={textValue}
      style={({ pressed }) => [styles.pill, pressed && { opacity: constant.ACTIVE_OPACITY }]}
    >
      {icon}
      <CustomText fontSize={tightSize(16)} numberOfLines={1} style={styles.text}>
        {textValue}
      </CustomText>
      <MaterialIcons name="expand-more" size={28} color={color.grayDark} />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pill: {
    height: HEIGHT,
    borderRadius: HEIGHT / 2,
    paddingHorizontal: HEIGHT / 4,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: 'rgba(255,255,255,0.6)',
  },
  text: { flex: 1, marginHorizontal: 5 },
});
