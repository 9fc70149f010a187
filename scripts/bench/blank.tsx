import { registerRootComponent } from 'expo';
import { Pressable, Text } from 'react-native';

/** The least that the toolkit can show: what the app's start is measured against. */
function BlankPage() {
  return (
    <Pressable accessibilityRole="button">
      <Text>Press</Text>
    </Pressable>
  );
}

registerRootComponent(BlankPage);
