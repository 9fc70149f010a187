/*
 * Listens on the app's emitter and draws the latest alert as a banner at the top of its parent.
 * The state holds one event, so a newer one replaces the older; a tap or any action but "show"
 * clears it. No timer here takes it away.
 */
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomText } from '#/components/text/CustomText';
import { color, shadow } from '#/components/theme';
import { type DropdownAlert, emitter } from '#/core/emitter';

/** Drops a banner over every screen when any part of the app asks for it; mounted once. */
export function CustomAlert() {
  // The inset keeps the words below the status bar while the colour reaches the edge.
  const { top } = useSafeAreaInsets();
  const [alert, setAlert] = useState<DropdownAlert | null>(null);
  // What emitter.on returns becomes the effect's cleanup.
  useEffect(() => emitter.on('dropdownAlert', (event) => setAlert(event.action === 'show' ? event : null)), []);

  if (!alert) return null;
  return (
    <Pressable
      accessibilityRole="alert"
      onPress={() => setAlert(null)}
      style={[styles.banner, shadow.medium, { paddingTop: top + 12 }]}
    >
      <CustomText bold color={color.white}>
        {alert.title}
      </CustomText>
      <CustomText size="medium" color={color.white}>
        {alert.message}
      </CustomText>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    paddingHorizontal: 20,
    paddingBottom: 12,
    backgroundColor: color.error,
  },
});
