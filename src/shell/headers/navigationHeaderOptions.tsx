/*
 * Builds the options that a stack navigator takes for its header, in three kinds: for detail
 * screens, for main screens and for a checkout. They share `headerStyle` for the line and
 * background. The detail kind uses the library's left, title and right slots, whereas the other
 * two empty the left slot and stretch one title component over the whole header, which then draws
 * its own way back. The slots are functions, so their content is rendered by the header and not
 * when the options are made.
 */
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { DismissKeyboardWrapper } from '#/components/containers/DismissKeyboardWrapper';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { IS_NARROW } from '#/core/constants';
import type { AppNavigation } from '#/core/navigation/routes';
import { CheckoutTitle } from '#/features/shop/orders/components/CheckoutTitle';
import { MainHeaderTitle } from './MainHeaderTitle';

const BORDER = 1.5;

/**
 * `elevation` and `boxShadow` switch off the shadow that the library's header would otherwise
 * cast, so that the bottom border is the only dividing line; a width of 0 leaves none at all.
 */
function headerStyle(borderWidth: number, borderColor: string, backgroundColor: string) {
  return {
    borderBottomWidth: borderWidth,
    borderBottomColor: borderColor,
    backgroundColor,
    elevation: 0,
    boxShadow: 'none',
  };
}

interface DefaultHeader {
  title?: string;
  /**
   * Shown only together with a title, which then shrinks to the small line above it.
   */
  subtitle?: string;
  goBack?: () => void;
  headerRight?: () => ReactNode;
  bottomBorder?: boolean;
  backIsClose?: boolean;
  darkMode?: boolean;
  /**
   * Counts only without `darkMode`, which brings its own background.
   */
  backgroundColor?: string;
}

/** The header of detail screens: back or close, and a title or a small title over a bold subtitle. */
export function defaultNavigationHeaderOptions({
  title,
  subtitle,
  goBack,
  headerRight,
  bottomBorder = true,
  backIsClose = false,
  darkMode = false,
  backgroundColor = color.white,
}: DefaultHeader): StackNavigationOptions {
  return {
    headerStyle: headerStyle(
      bottomBorder ? BORDER : 0,
      darkMode ? color.gray : color.slateLight,
      darkMode ? color.blackLight : backgroundColor,
    ),
    headerTitleAlign: 'center',
    headerTitleContainerStyle: styles.titleContainer,
    // The title's container lies absolutely over the full width with equal margins, so the title
    // stays centred however wide the left and right slots are. The margins keep it clear of this
    // 58 wide button, or of most of it on a narrow window.
    headerLeft: () => (
      <View style={styles.back}>
        <CustomButton
          round
          type={darkMode ? 'transparentDark' : 'transparentLight'}
          iconType={backIsClose ? 'close' : 'back'}
          onPress={goBack}
        />
      </View>
    ),
    headerTitle: () => <Titles title={title} subtitle={subtitle} darkMode={darkMode} />,
    headerRight,
  };
}

function Titles({ title, subtitle, darkMode }: { title?: string; subtitle?: string; darkMode: boolean }) {
  // A missing or empty title leaves the slot blank, even where a subtitle is given.
  if (!title) return null;
  return (
    <DismissKeyboardWrapper>
      <View style={styles.titles}>
        {subtitle ? (
          <>
            <CustomText size="small" color={color.grayWhite} numberOfLines={1}>
              {title}
            </CustomText>
            <CustomText
              accessibilityRole="header"
              bold
              color={darkMode ? color.slateLight : color.gray}
              numberOfLines={1}
            >
              {subtitle}
            </CustomText>
          </>
        ) : (
          <CustomText accessibilityRole="header" bold numberOfLines={1}>
            {title}
          </CustomText>
        )}
      </View>
    </DismissKeyboardWrapper>
  );
}

interface MainHeader {
  title: string;
  navigation: AppNavigation;
  goBack?: () => void;
}

/**
 * Compared with the whole title, letter by letter: a screen that is renamed gets its line back
 * unless the word is changed here too.
 */
const BORDERLESS = ['zelSearch', 'zelChat'];

/** The header of the tabs' first screens: the screen's brand word, and the ways to search and chat. */
export function mainNavigationHeaderOptions({ title, navigation, goBack }: MainHeader): StackNavigationOptions {
  return {
    headerStyle: headerStyle(BORDERLESS.includes(title) ? 0 : BORDER, color.slateLight, color.white),
    headerTitleAlign: 'left',
    headerTitleContainerStyle: [styles.fullTitle, { marginHorizontal: goBack ? 0 : 17 }],
    // Returning null keeps the library from drawing its own back button; the one for `goBack` is
    // inside `MainHeaderTitle`, whose container then also drops its side margin of 17.
    headerLeft: () => null,
    headerTitle: () => <MainHeaderTitle title={title} navigation={navigation} goBack={goBack} />,
  };
}

interface CheckoutHeader {
  orderId: number;
  goBack?: () => void;
}

/** For a stack of its own around a purchase: how long the reservation still holds, and the way out. */
export function checkoutNavigationHeaderOptions({ orderId, goBack }: CheckoutHeader): StackNavigationOptions {
  return {
    headerStyle: headerStyle(BORDER, color.slateLight, color.white),
    headerTitleContainerStyle: [styles.fullTitle, { marginHorizontal: goBack ? 0 : 17 }],
    // As in the main header, the way back belongs to the title component, so the slot is kept
    // empty.
    headerLeft: () => null,
    headerTitle: () => <CheckoutTitle orderId={orderId} goBack={goBack} />,
  };
}

const styles = StyleSheet.create({
  titleContainer: {
    position: 'absolute',
    left: 0,
    right: 0,
    top: 0,
    bottom: 0,
    marginHorizontal: IS_NARROW ? 48 : 65,
    maxWidth: '100%',
  },
  fullTitle: { position: 'absolute', left: 0, right: 0, top: 0, bottom: 0, maxWidth: '100%' },
  back: { width: 58, alignItems: 'center' },
  titles: { alignItems: 'center', justifyContent: 'center' },
});
