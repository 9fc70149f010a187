import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CustomButton } from '#/components/buttons/CustomButton';
import { HandleButton } from '#/components/buttons/HandleButton';
import { useWayBack } from '#/components/containers/wayBack';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { IS_NARROW } from '#/core/constants';

export interface NavigationHeaderProps {
  leftItem?: ReactNode;
  leftIsClose?: boolean;
  leftIsBack?: boolean;
  onPressLeft?: () => void;
  /** What the system's way back does in a modal, where that is less than the control at the left. */
  onWayBack?: () => void;
  /** In place of the titles. */
  centerItem?: ReactNode;
  topTitle?: string;
  bottomTitle?: string;
  titleColor?: string;
  rightItem?: ReactNode;
  rightIsEdit?: boolean;
  onPressRight?: () => void;
  darkMode?: boolean;
  bottomBorder?: boolean;
  /** Of both ends. Where there is little room each takes what it needs, and the title may stand beside the middle. */
  actionButtonsWidth?: number;
  centerPadding?: number;
}

/** The header of screens and modals that don't take the stack's own. */
export function DefaultNavigationHeader({
  leftItem,
  leftIsClose = false,
  leftIsBack = false,
  onPressLeft,
  onWayBack = onPressLeft,
  centerItem,
  topTitle,
  bottomTitle,
  titleColor = color.grayWhite,
  rightItem,
  rightIsEdit = false,
  onPressRight,
  darkMode = false,
  bottomBorder = true,
  actionButtonsWidth = 33,
  centerPadding = IS_NARROW ? 0 : 15,
}: NavigationHeaderProps) {
  const { top } = useSafeAreaInsets();
  useWayBack(onWayBack, leftIsClose || leftIsBack);
  const slot = IS_NARROW ? styles.narrow : { width: actionButtonsWidth };
  const leftButton = (leftIsClose || leftIsBack) && (
    <CustomButton
      round
      type={darkMode ? 'transparentDark' : 'transparentLight'}
      iconType={leftIsClose ? 'close' : 'back'}
      onPress={onPressLeft}
    />
  );
  return (
    <View
      style={[
        styles.row,
        bottomBorder && styles.border,
        { marginTop: top, borderColor: darkMode ? color.gray : color.slateLight },
      ]}
    >
      <View style={[styles.left, slot]}>{leftItem ?? leftButton}</View>
      <View style={[styles.center, { paddingHorizontal: centerPadding }]}>
        {centerItem ?? (
          <>
            {Boolean(topTitle) && (
              <CustomText size="small" numberOfLines={1} color={titleColor}>
                {topTitle}
              </CustomText>
            )}
            {Boolean(bottomTitle) && (
              <CustomText
                accessibilityRole="header"
                bold
                numberOfLines={1}
                color={darkMode ? color.slateLight : color.grayDark}
              >
                {bottomTitle}
              </CustomText>
            )}
          </>
        )}
      </View>
      <View style={[styles.right, slot]}>
        {rightItem ??
          (rightIsEdit && (
            <HandleButton buttonColor={darkMode ? color.slateLight : color.grayDark} onPress={onPressRight} />
          ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    alignSelf: 'stretch',
    minHeight: 55,
    paddingHorizontal: 13,
  },
  border: { borderBottomWidth: 1.5 },
  narrow: { minWidth: 33 },
  left: { alignItems: 'flex-start' },
  center: { flex: 1, alignItems: 'center' },
  right: { alignItems: 'flex-end' },
});
