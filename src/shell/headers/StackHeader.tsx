import { Header, type StackHeaderProps } from '@react-navigation/stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const HEIGHT = 56;

/** The stack's own header, as high as this app's are on a phone of any make. */
export function StackHeader({ options, ...props }: StackHeaderProps) {
  const { top } = useSafeAreaInsets();
  return <Header {...props} options={{ ...options, headerStyle: [options.headerStyle, { height: HEIGHT + top }] }} />;
}
