/*
 * Offers the student two memberships as a radio choice and reports the decision through one of two
 * callbacks. The pair comes in with the result, while the store's own list of memberships decides
 * which of them can be drawn. A tap only changes the local choice. The submit button reads that
 * choice for both its text and its callback, so nothing is sent until it is pressed.
 */
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { SubmitButtonBar } from '#/components/buttons/SubmitButtonBar';
import { InformationCard } from '#/components/cards/InformationCard';
import { BOTTOM_BAR_SPACE } from '#/components/containers/BottomBar';
import { CustomText } from '#/components/text/CustomText';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ActivationCodeResult } from '#/features/clubs/types';
import { useTranslation } from '#/i18n';
import { UserMembership } from './UserMembership';

interface Props {
  result: ActivationCodeResult;
  loading: boolean;
  onReplace: () => void;
  onKeep: () => void;
}

/** The membership of the code, or the one that the student has: a club knows a student only once. */
export function DuplicateMembershipPage({ result, loading, onReplace, onKeep }: Props) {
  const { t } = useTranslation();
  const memberships = useAppSelector(({ user }) => user.memberships);
  // Starts with the new membership chosen: submitting without a tap calls onReplace.
  const [keepsOld, setKeepsOld] = useState(false);
  const choices = [
    { member: result.newZelMember, title: t('userMemberships.newMembership'), isOld: false },
    { member: result.existingZelMember, title: t('userMemberships.oldMembership'), isOld: true },
  ];
  return (
    <View style={styles.page}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <InformationCard text={t('userMemberships.duplicateMembershipsAlert')} style={styles.notice} />
        {choices.map(({ member, title, isOld }) => {
          // A side without an id, or one that is not in the user's memberships in the store, is
          // left out, because the card below is given nothing but the id to draw from.
          const id = member?.id;
          if (!id || !memberships.some(({ zelMemberId }) => zelMemberId === id)) return null;
          // One boolean serves both sides, so they can't be chosen together. With keepsOld false,
          // the new one gives false === false, chosen, and the old one true === false, not chosen.
          const isChosen = isOld === keepsOld;
          // The card inside takes no touches, so that a tap on it reaches the Pressable around it
          // and counts as a choice.
          return (
            <View key={id} style={styles.choice}>
              <CustomText accessibilityRole="header" bold size="large">
                {title}
              </CustomText>
              <Pressable
                accessibilityRole="radio"
                accessibilityLabel={title}
                accessibilityState={{ checked: isChosen }}
                aria-checked={isChosen}
                disabled={loading}
                onPress={() => setKeepsOld(isOld)}
                style={[styles.frame, isChosen && styles.chosen]}
              >
                <View pointerEvents="none">
                  <UserMembership disableTouch zelMemberId={id} />
                </View>
              </Pressable>
            </View>
          );
        })}
      </ScrollView>
      <SubmitButtonBar
        submitText={t(keepsOld ? 'general.actions.keepOldMembership' : 'general.actions.activateNewMembership')}
        buttonSize="gigantic"
        loading={loading}
        onSubmit={keepsOld ? onKeep : onReplace}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { gap: 15, padding: 10, paddingBottom: BOTTOM_BAR_SPACE },
  notice: { backgroundColor: color.whiteShadeDark },
  choice: { gap: 8 },
  frame: { borderWidth: 3, borderRadius: 16, borderColor: color.slateLight, opacity: 0.5 },
  chosen: { borderColor: color.azureBlue, opacity: 1 },
});
