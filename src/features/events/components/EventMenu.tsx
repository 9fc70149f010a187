import { type RefObject, useState } from 'react';
import { ButtonSlideUp, type ButtonSlideUpItem } from '#/components/sheets/ButtonSlideUp';
import type { SlideUpHandle } from '#/components/sheets/SlideUpHandle';
import { askBefore } from '#/core/askBefore';
import { useAppDispatch } from '#/core/hooks';
import { closeScreen } from '#/core/navigation/closeScreen';
import { useAppNavigation } from '#/core/navigation/routes';
import type { RequestCallback } from '#/core/requests/actions';
import type { RequestError } from '#/core/requests/RequestError';
import { tellFailureAs } from '#/core/requests/tellFailure';
import { useSend } from '#/core/useSend';
import { setFollowed } from '#/features/feed/setFollowed';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelEventActions } from '../actions';
import { EditEventModal } from '../editing/components/EditEventModal';
import { shareEvent } from '../shareEvent';
import type { ZelEventDTO } from '../types';
import { useEvent } from '../useEvent';

interface Props {
  slideUpRef: RefObject<SlideUpHandle | null>;
  zelEventId: number;
}

/** What else one can do with an event; its promoters look after it here. */
export function EventMenu({ slideUpRef, zelEventId }: Props) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const dispatch = useAppDispatch();
  const event = useEvent(zelEventId);
  const { name, zelClub, loggedInUserFollows: follows } = event;
  const [remove, isRemoving] = useSend(ZelEventActions.onDeleteZelEventRequest);
  const [isEditing, setEditing] = useState(false);
  const close = () => slideUpRef.current?.hide();

  const tellSold = () => showAlert(t('general.text.error'), t('zelEvent.cannotDeleteEventWhereTicketsSold'));
  const confirmRemoval = () => {
    if (event.numberOfSoldTickets !== 0) return tellSold();
    const onDone = () => {
      close();
      closeScreen(navigation);
    };
    const tell = tellFailureAs(t('zelEvent.editZelEvent.removeError'));
    const onFailed = (error: RequestError) => {
      // Somebody may have bought a ticket since the page was opened.
      const explain: RequestCallback<ZelEventDTO> = (_, now) => (now?.numberOfSoldTickets ? tellSold() : tell(error));
      if (error.isRefusal) dispatch(ZelEventActions.onGetZelEventRequest({ zelEventId }, explain));
      else tell(error);
    };
    const question = `${t('zelEvent.editZelEvent.removeConfirmBody')}\n\n${t('zelEvent.editZelEvent.removeTakesAlong')}`;
    askBefore(t('zelEvent.editZelEvent.removeConfirmTitle'), question, () =>
      remove({ zelEventId, zelClubId: zelClub?.zelClubId }, { onDone, onFailed }),
    );
  };

  const share: ButtonSlideUpItem = { text: t('general.actions.share'), onPress: () => shareEvent(zelEventId) };
  const toggle: ButtonSlideUpItem = {
    type: follows ? 'delete' : 'zeltora',
    text: t(follows ? 'general.actions.stopShowGenuineInterest' : 'general.actions.showGenuineInterest'),
    onPress: () => {
      setFollowed({ entityId: zelEventId, entityType: 'ZEL_EVENT' }, !follows);
      close();
    },
  };
  const edit: ButtonSlideUpItem = {
    text: t('zelEvent.editZelEvent.editInformation'),
    onPress: () => {
      if (event.zelEventType === 'ELECTION') {
        showAlert(t('general.text.info'), t('zelElection.cannotEditInApp'));
        return;
      }
      close();
      setEditing(true);
    },
  };
  const handleTickets: ButtonSlideUpItem = {
    text: t('general.actions.handleTickets'),
    onPress: () => {
      close();
      navigation.push('ProductOfferTickets', { zelEventId, name });
    },
  };
  const removal: ButtonSlideUpItem = {
    type: 'delete',
    text: t('zelEvent.editZelEvent.removeEvent'),
    loading: isRemoving,
    onPress: confirmRemoval,
  };

  // Interest in a private event is not asked for, but what a list has let through can be taken back.
  const forOthers = event.membersExclusive && !follows ? [share] : [toggle, share];
  return (
    <>
      <ButtonSlideUp
        slideUpRef={slideUpRef}
        title={t('zelEvent.manageEvent')}
        buttons={event.loggedInUserIsPromoter ? [share, edit, handleTickets, removal] : forOthers}
      />
      <EditEventModal modalVisible={isEditing} closeModal={() => setEditing(false)} zelEventId={zelEventId} />
    </>
  );
}
