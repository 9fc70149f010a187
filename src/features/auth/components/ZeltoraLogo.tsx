import { View } from 'react-native';
import { ZeltoraSlogan } from '#/components/icons/ZeltoraSlogan';
import { ZeltoraWordmark } from '#/components/icons/ZeltoraWordmark';
import { color } from '#/components/theme';

/** The wordmark over the slogan, `size` wide. */
export function ZeltoraLogo({ size }: { size: number }) {
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel="zeltora"
      style={{ width: size, alignItems: 'center' }}
    >
      <ZeltoraWordmark size={size} color={color.white} />
      <ZeltoraSlogan size={size} color={color.white} />
    </View>
  );
}
