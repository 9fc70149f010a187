/*
 * Draws a text clamped to numberOfLines and adds a toggle when the whole is taller. Two invisible
 * copies are measured for this: one with the full text, one with as many one-letter lines as are
 * allowed. Their heights decide whether the toggle shows; isExpanded decides only whether the
 * clamp is lifted.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, View } from 'react-native';
import { shownText } from '#/components/inputs/mentions/mentions';
import { color as colors, type TextSize } from '#/components/theme';
import { useTranslation } from '#/i18n';
import { CustomText, type CustomTextProps } from './CustomText';

interface Props extends CustomTextProps {
  showMoreSize?: TextSize;
  showMoreBold?: boolean;
  showMoreTextAlign?: CustomTextProps['textAlign'];
  showMoreColor?: string;
}

/** A text clamped to some lines, with a way to see the rest when there is more. */
export function ReadMoreText({
  children,
  numberOfLines = 1,
  showMoreSize,
  showMoreBold,
  showMoreTextAlign,
  showMoreColor = colors.azureBlue,
  ...text
}: Props) {
  const { t } = useTranslation();
  const [isExpanded, setExpanded] = useState(false);
  // 0 means not measured yet; the toggle needs both heights, whichever comes first.
  const [heights, setHeights] = useState({ full: 0, clamped: 0 });
  // An unchanged height returns the same state object, which avoids a needless render. With 3
  // lines of 20 each, clamped is 60; a text of five lines gives 100 and brings the toggle.
  const measure = (name: 'full' | 'clamped') => (event: LayoutChangeEvent) => {
    const height = Math.round(event.nativeEvent.layout.height);
    setHeights((before) => (before[name] === height ? before : { ...before, [name]: height }));
  };
  // Keeps the font settings of the visible text, or the heights could not be compared.
  const probe = { ...text, autoLink: false, onPress: undefined, selectable: false, style: [text.style, styles.probe] };

  return (
    <View>
      <View style={styles.measures} pointerEvents="none" aria-hidden>
        <CustomText {...probe} onLayout={measure('full')}>
          {shownText(String(children ?? ''))}
        </CustomText>
        <CustomText {...probe} onLayout={measure('clamped')}>
          {Array(numberOfLines).fill('A').join('\n')}
        </CustomText>
      </View>
      <CustomText {...text} numberOfLines={isExpanded ? undefined : numberOfLines}>
        {children}
      </CustomText>
      {heights.full > heights.clamped && heights.clamped > 0 && (
        <CustomText
          size={showMoreSize ?? text.size}
          bold={showMoreBold ?? text.bold}
          textAlign={showMoreTextAlign ?? text.textAlign}
          color={showMoreColor}
          accessibilityRole="button"
          onPress={() => setExpanded(!isExpanded)}
        >
          {t(isExpanded ? 'general.actions.showLess' : 'general.actions.showMore')}
        </CustomText>
      )}
    </View>
  );
}

/**
 * The copies take no room in the layout, yet span the full width, so that lines break as in the
 * visible text.
 */
const styles = StyleSheet.create({
  measures: { position: 'absolute', left: 0, right: 0, top: 0, opacity: 0 },
  probe: { color: 'rgba(1,1,1,0)' },
});
