/*
 * Draws one invitation code as a coloured card and shares that card when it is pressed. The card
 * on the screen is itself what gets shared, so a change to its look changes what friends receive.
 * The optional button below does the same as pressing the card.
 */
import { useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ZeltoraWordmark } from '#/components/icons/ZeltoraWordmark';
import { CustomText } from '#/components/text/CustomText';
import { color, constant } from '#/components/theme';
import type { InviteCodeDTO } from '#/features/profile/types';
import { useTranslation } from '#/i18n';
import { shareView } from '#/platform/pages/share';

/**
 * `id` counts from 0 and is shown from 1, so the first code reads "Invite #1".
 */
interface Props {
  /** `id` is the code's place among all of the student's codes, from 0. */
  item: { id: number; code: InviteCodeDTO };
  /**
   * Laid over the card's own style, so it shows in the shared picture too.
   */
  style?: StyleProp<ViewStyle>;
  showButton?: boolean;
  /**
   * The size of one character's box and of the character in it. `fontSize` is split off for the
   * text, and the width and height go to the box; an object given here replaces all three defaults
   * together.
   */
  codeItemStyle?: { width: number; height: number; fontSize: number };
}

/**
 * One box for each of the first four characters of a code. A shorter code leaves the last boxes
 * empty, and characters after the fourth are not drawn.
 */
const CELLS = [0, 1, 2, 3];

/** An invitation that is sent to friends as a picture. */
export function InviteCodeCard({
  item: { id, code },
  style,
  showButton = false,
  codeItemStyle: { fontSize, ...cell } = { width: 39, height: 40, fontSize: 28 },
}: Props) {
  const { t } = useTranslation();
  // Points at the card alone, so the button stays out of the picture. `collapsable={false}` on
  // that view matters on Android, where a view that only serves layout may be dropped from the
  // native tree and leave nothing to capture.
  const card = useRef<View>(null);
  // Someone who changes their mind has done nothing wrong.
  const send = () => void shareView(card, 'Zeltora code').catch(() => undefined);
  return (
    <View style={styles.column}>
      <Pressable accessibilityRole="button" accessibilityLabel={t('inviteCodes.send')} onPress={send}>
        <View ref={card} collapsable={false} style={[styles.card, style]}>
          <CustomText bold color={color.white}>
            Invite #{id + 1}
          </CustomText>
          <CustomText bold size="huge" textAlign="center" color={color.white}>
            {t('inviteCodes.joinNow')}
          </CustomText>
          <View style={styles.code}>
            {CELLS.map((place) => (
              <View key={place} style={[styles.cell, cell]}>
                <CustomText bold fontSize={fontSize}>
                  {code.inviteCode[place]}
                </CustomText>
              </View>
            ))}
          </View>
          <ZeltoraWordmark size={150} color={color.white} />
        </View>
      </Pressable>
      {showButton && (
        <BasicButton
          buttonColor={color.azureBlue}
          textColor={color.white}
          text={t('inviteCodes.send')}
          onPress={send}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { gap: 10 },
  card: {
    width: 230,
    alignItems: 'center',
    gap: 10,
    padding: 15,
    borderRadius: constant.BUTTON_HEIGHTS.medium / 2,
    backgroundColor: color.azureBlue,
  },
  code: { flexDirection: 'row', gap: 5 },
  cell: { alignItems: 'center', justifyContent: 'center', borderRadius: 10, backgroundColor: color.white },
});
