/*
 * Shows formatted text cut to a low height, with a fade at its lower edge and a line of text that
 * opens and closes it. The text is measured after layout, and that height decides whether the fade
 * and the line are needed.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HtmlText } from '#/components/spare/HtmlText';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useTranslation } from '#/i18n';

/**
 * Both the cut and the test for more text use this value, so they must stay the same number. A
 * text 65 high shows no button, one 66 high does.
 */
const LOW = 65;

/** A course's description as its university formatted it: the first lines, and the others on demand. */
export function RenderCourseDescription({ source = '' }: { source?: string }) {
  const { t } = useTranslation();
  const [isOpen, setOpen] = useState(false);
  // Measured on the inner view, which is not cut itself. It is 0 before the first layout, so no
  // button shows until then.
  const [height, setHeight] = useState(0);
  const hasMore = height > LOW;
  return (
    <View>
      <View style={!isOpen && styles.low}>
        <View onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}>
          <HtmlText html={source} />
        </View>
        {hasMore && !isOpen && (
          <LinearGradient
            colors={['rgba(255,255,255,0)', color.white]}
            locations={[0, 0.5]}
            pointerEvents="none"
            style={styles.fade}
          />
        )}
      </View>
      {hasMore && (
        <CustomText color={color.azureBlue} onPress={() => setOpen(!isOpen)}>
          {t(isOpen ? 'general.actions.showLess' : 'general.actions.showMore')}
        </CustomText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  low: { maxHeight: LOW, overflow: 'hidden' },
  fade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 50 },
});
