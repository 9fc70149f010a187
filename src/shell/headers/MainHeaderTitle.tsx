/*
 * Draws the content of the main header in one of three shapes. With `goBack` it is a back button
 * and the title; without it, the title 'zeltora' turns into the menu button and a logo that opens
 * the membership card, and another title stands as text. The last two end in the search and chat
 * buttons, which push their routes on the `navigation` handed down. The chat button also reads
 * from the store how many chat groups are unseen, for its badge.
 */
import Feather from '@expo/vector-icons/Feather';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import { PixelRatio, Platform, Pressable, StyleSheet, View } from 'react-native';
import { CustomButton } from '#/components/buttons/CustomButton';
import { DismissKeyboardWrapper } from '#/components/containers/DismissKeyboardWrapper';
import { ZeltoraTextFaded } from '#/components/icons/ZeltoraTextFaded';
import { CountBadge } from '#/components/status/CountBadge';
import { ZeltoraText } from '#/components/text/ZeltoraText';
import { brandFont, CUSTOM_TEXT_SIZES, color } from '#/components/theme';
import { WINDOW_WIDTH } from '#/core/constants';
import { useAppSelector } from '#/core/hooks';
import type { AppNavigation } from '#/core/navigation/routes';
import { useTranslation } from '#/i18n';

// The narrowest phones have no room for the whole of them beside the buttons.
const LOGO_WIDTH = Math.min(130, 0.35 * WINDOW_WIDTH);
/** The longest title, "zelNotifications", is this many times as wide as high. */
const TITLE_LENGTH = 9.5;
/**
 * The size at which the longest title fills what is left of the window after 120 for the rest of
 * the row. At a width of 390 that is 270 / 9.5, about 28.4, unless `ultra` is smaller. React
 * Native multiplies text by the user's font scale, so it is divided out here: at a scale of 1.5
 * the size is 18.9 and the drawn title no wider. It is worked out once, when the module loads.
 */
const TITLE_SIZE = Math.min(CUSTOM_TEXT_SIZES.ultra, (WINDOW_WIDTH - 120) / TITLE_LENGTH / PixelRatio.getFontScale());

interface Props {
  title: string;
  navigation: AppNavigation;
  /**
   * Its presence alone chooses the layout with a back button, which has neither search nor chat.
   */
  goBack?: () => void;
}

export function MainHeaderTitle({ title, navigation, goBack }: Props) {
  const { t } = useTranslation();
  const text = (
    <View style={styles.text}>
      <ZeltoraText
        fontSize={TITLE_SIZE}
        numberOfLines={1}
        fontFamily={brandFont}
        style={Platform.OS === 'ios' && styles.brandOnIos}
      >
        {title}
      </ZeltoraText>
    </View>
  );
  // This comes before the look at the title, so 'zeltora' with a way back is written as text and
  // not drawn as the logo.
  if (goBack) {
    return (
      <DismissKeyboardWrapper>
        <View style={[styles.row, styles.start]}>
          <View style={styles.back}>
            <CustomButton round type="transparentLightAction" iconType="back" onPress={goBack} />
          </View>
          {text}
        </View>
      </DismissKeyboardWrapper>
    );
  }
  // The comparison is with the exact word 'zeltora'. The same test below lets the actions grow
  // with `end`, as the menu button's wrapper does; changing only one of the two would push the
  // logo out of the middle.
  return (
    <DismissKeyboardWrapper>
      <View style={styles.row}>
        {title === 'zeltora' ? (
          <>
            <MenuHeaderButton navigation={navigation} />
            <Pressable
              accessibilityRole="button"
              accessibilityLabel={t('shell.membershipCard')}
              onPress={() => navigation.push('MembershipCard')}
            >
              <ZeltoraTextFaded size={LOGO_WIDTH} />
            </Pressable>
          </>
        ) : (
          text
        )}
        <View style={[styles.actions, title === 'zeltora' && styles.end]}>
          <SearchHeaderButton navigation={navigation} />
          <ChatHeaderButton navigation={navigation} />
        </View>
      </View>
    </DismissKeyboardWrapper>
  );
}

type HeaderButton = Pick<Props, 'navigation'>;

function SearchHeaderButton({ navigation }: HeaderButton) {
  const { t } = useTranslation();
  return (
    <CustomButton
      round
      type="transparentLight"
      accessibilityLabel={t('shell.search')}
      iconLeft={<Feather name="search" size={28} color={color.gray} />}
      onPress={() => navigation.push('SearchScreen', {})}
    />
  );
}

function MenuHeaderButton({ navigation }: HeaderButton) {
  const { t } = useTranslation();
  return (
    <View style={styles.end}>
      <CustomButton
        round
        type="transparentLight"
        accessibilityLabel={t('shell.menu')}
        iconLeft={<Feather name="menu" size={28} color={color.gray} />}
        onPress={() => navigation.push('ZelMenu', {})}
      />
    </View>
  );
}

function ChatHeaderButton({ navigation }: HeaderButton) {
  const { t } = useTranslation();
  // Only the number is selected, not the list, since the badge needs no more than that.
  const unseen = useAppSelector((state) => state.status.chatgroupIdsNotSeen.length);
  return (
    <View>
      <CustomButton
        round
        type="transparentLight"
        accessibilityLabel={t('shell.chat')}
        iconLeft={<MaterialIcons name="forum" size={28} color={color.gray} />}
        // The tab's stack does not know the route, so the chat opens above the tabs.
        onPress={() => navigation.push('ChatGroups', {})}
      />
      <CountBadge count={unseen} style={styles.badge} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', width: '100%', flex: 1 },
  start: { justifyContent: 'flex-start' },
  back: { width: 58, alignItems: 'center' },
  brandOnIos: { paddingTop: 11, marginTop: 6 },
  // Very large, it gives way to the buttons.
  text: { flexShrink: 1 },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10 },
  // Both ends are as wide, so that the logo stands in the middle.
  end: { flex: 1 },
  badge: { position: 'absolute', top: -5, left: -5 },
});
