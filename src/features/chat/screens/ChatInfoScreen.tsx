/*
 * Asks for the chat's record and draws the ways on from here, or a view with a retry when that
 * load is lost. Leaving takes two steps: the red button only opens the confirmation sheet through
 * its ref, and the sheet's delete button sends the request. Once that is done, the sheet is hidden
 * and the navigation starts afresh at the chat list.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BasicButton } from '#/components/buttons/BasicButton';
import { ScreenContainer } from '#/components/containers/ScreenContainer';
import { BasicButtonSlideUp } from '#/components/sheets/BasicButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { LoadStatus } from '#/components/status/LoadStatus';
import { color } from '#/components/theme';
import { useAppSelector } from '#/core/hooks';
import type { ScreenProps } from '#/core/navigation/routes';
import { CHAT_ID } from '#/core/requests/actionTypes';
import { isLost, useLoad } from '#/core/useLoad';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { ChatActions } from '../actions';
import { ShowParticipantsPanel } from '../components/ShowParticipantsPanel';

/** Who takes part in a chat, and the way out of it. */
export function ChatInfoScreen({ route, navigation }: ScreenProps<'ChatInfo'>) {
  const chatGroupId = Number(route.params.chatGroupId);
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();
  const confirmation = useRef<SlideUpHandle>(null);
  // multiChat may be a number, a boolean, null or absent, so it is reduced to a boolean: 1 and
  // true give true, 0 and null give false. A chat that is not in the store yet counts as no group,
  // which hides the button for handling participants until it arrives.
  const isGroup = useAppSelector((state) => Boolean(state.chat.chatGroups[CHAT_ID({ chatGroupId })]?.multiChat));
  // The request needs a number as studentId, so a missing one becomes 0.
  const ownId = useAppSelector((state) => state.authentication.instance?.studentId) ?? 0;
  // Others come and go while the chat is open.
  const { state, load } = useLoad(
    String(chatGroupId),
    (cb) => ChatActions.onGetChatGroupRequest({ chatGroupId }, cb),
    true,
  );
  // leaving goes to the sheet's delete button as its loading state.
  const [leave, leaving] = useSend(ChatActions.onDeleteChatGroupParticipantsRequest);

  // This is the same request that removes somebody else from a group. currentUserLeft marks that
  // the signed-in student goes, and with them the chat.
  const leaveChat = () =>
    leave(
      { chatGroupId, chatGroupParticipants: [{ student: { studentId: ownId } }], currentUserLeft: true },
      {
        // The screen stays until the request is done. The reset then replaces the whole stack, so
        // that going back cannot lead into the chat that was left.
        onDone: () => {
          confirmation.current?.hide();
          // Whoever came straight into the chat, from a profile or a push, has no list to go back to.
          navigation.reset({ index: 0, routes: [{ name: 'ChatGroups' }] });
        },
      },
    );

  // This return has to stay below the hooks, which must run in the same order on each render.
  if (isLost(state)) {
    return (
      <ScreenContainer>
        <LoadStatus state={state} onRetry={load} />
      </ScreenContainer>
    );
  }
  // The container's bottom padding is off, so the leave button keeps clear of the screen's edge by
  // itself: an inset of 34 gives a margin of 54.
  return (
    <ScreenContainer bottomPadding={false} style={styles.screen}>
      <ShowParticipantsPanel chatGroupId={chatGroupId} />
      <View style={styles.buttons}>
        <BasicButton
          size="huge"
          text={t('chat.infoModal.showParticipants')}
          onPress={() => navigation.push('ChatParticipantsScreen', { chatGroupId })}
        />
        {isGroup && (
          <BasicButton
            size="huge"
            text={t('chat.infoModal.handleParticipants')}
            onPress={() => navigation.push('ChatHandleParticipantsScreen', { chatGroupId })}
          />
        )}
      </View>
      <View style={[styles.leave, { marginBottom: bottom + 20 }]}>
        <BasicButton
          size="large"
          buttonColor={color.red}
          textColor={color.white}
          text={t('chat.infoModal.leaveChat')}
          onPress={() => confirmation.current?.show()}
        />
      </View>
      <BasicButtonSlideUp
        slideUpRef={confirmation}
        title={t('chat.infoModal.leaveChatConfirm')}
        buttons={[
          { text: t('general.actions.cancel'), type: 'cancel', onPress: () => confirmation.current?.hide() },
          { text: t('chat.infoModal.leaveChat'), type: 'delete', loading: leaving, onPress: leaveChat },
        ]}
      />
    </ScreenContainer>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: color.white },
  buttons: { flex: 1, gap: 10, padding: 15 },
  leave: { alignItems: 'center' },
});
