import { useAppNavigation } from '#/core/navigation/routes';
import { tellFailureAs } from '#/core/requests/tellFailure';
import { getState } from '#/core/store';
import { useSend } from '#/core/useSend';
import { useTranslation } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { ZelEventActions } from '../actions';
import { formatEventValues, getEventDefaultValues } from './eventForm';

/**
 * Publishes an event as it stands, after asking where that may be too early: `[publish, isPublishing]`. One that is not
 * complete can be completed first.
 */
export function usePublishEvent(zelEventId: number, onComplete: () => void) {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const [ask, isAsking] = useSend(ZelEventActions.onGetZelEventRequest);
  const [update, isUpdating] = useSend(ZelEventActions.onUpdateZelEventRequest);
  const onFailed = tellFailureAs(t('zelEvent.editZelEvent.publishError'));

  const check = () => {
    const { zelEvent, zelClub } = getState();
    const event = zelEvent.items[zelEventId] ?? {};
    const { description, eventImage, eventPlaceDescription, eventDate, eventEndDate, productOfferTicketIds } = event;
    /** As if somebody opened the form, published the event and changed nothing else. */
    const send = () => {
      const values = getEventDefaultValues({ event, isPublish: true });
      update({ ...formatEventValues({ values, event }), zelEventId }, { onFailed });
    };
    if (event.zelClub && !zelClub.items[event.zelClub.zelClubId ?? 0]?.visible)
      showAlert(t('general.text.info'), t('zelEvent.clubNotPublished'));
    else if (!(description && eventImage?.medium && eventPlaceDescription && eventDate && eventEndDate))
      showAlert(
        t('zelEvent.infoMissingAlertTitle'),
        t('zelEvent.infoMissingAlertDescription'),
        // The form stands on the event's page, which may have been left.
        navigation.isFocused()
          ? [
              { text: t('general.actions.doItLater'), style: 'cancel' },
              { text: t('general.actions.doItNow'), onPress: onComplete },
            ]
          : undefined,
      );
    else if (productOfferTicketIds?.length) send();
    else
      showAlert(t('zelEvent.confirmPublishTitle'), t('zelEvent.confirmPublishBody'), [
        { text: t('general.actions.cancel'), style: 'cancel' },
        { text: t('general.actions.publish'), onPress: send },
      ]);
  };
  // The whole event goes back, and another promoter may have changed it since its page was opened.
  const publish = () => ask({ zelEventId }, { onDone: check, onFailed });
  return [publish, isAsking || isUpdating] as const;
}
