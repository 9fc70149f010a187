import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { color } from '#/components/theme';

interface Props {
  icon: ComponentProps<typeof MaterialCommunityIcons>['name'];
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** What one can do with a ticket, in its corner. */
export const RoundCardButton = ({ icon, label, onPress, style }: Props) => (
  <BasicButton
    buttonColor={color.white}
    icon={<MaterialCommunityIcons name={icon} size={22} color={color.azureBlue} />}
    accessibilityLabel={label}
    onPress={onPress}
    style={style}
  />
);
