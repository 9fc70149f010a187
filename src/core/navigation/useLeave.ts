import { type EventArg, type NavigationAction, useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { askBefore } from '#/core/askBefore';
import { t } from '#/i18n';
import { showAlert } from '#/platform/window/alert';
import { type AppNavigation, useAppNavigation } from './routes';
import { useIsLeft } from './useIsOnTop';

/** Most answers come sooner, and what they say is better known before one leaves. */
const HELD_MS = 10_000;

/** How students have asked to leave while something was on its way, by the screen that waits for it. */
const wishes = new Map<string, () => void>();

let isLetGo = false;

/** Closes without a question what `useLeave` holds: what was open there is settled. */
export function letGo(close: () => void) {
  const wasLetGo = isLetGo;
  isLetGo = true;
  try {
    close();
  } finally {
    isLetGo = wasLetGo;
  }
}

/** For a control that says itself what becomes of the changes: `leave(close, unasked)`. */
export const unasked = (close: () => void) => close();

type RemoveEvent = EventArg<'beforeRemove', true, { action: NavigationAction }>;

interface Open {
  /** Something was sent from here, or is about to be, and has no answer yet. */
  isBusy?: boolean;
  /** Something was changed here that closing would lose. */
  isChanged?: boolean;
}

/**
 * The one way out of whatever sends or holds what was filled in, a screen, a modal or a sheet: `leave(close)`, for its
 * own controls and the system's way back in a modal. What removes the screen, be it key, arrow, swipe or link, takes
 * it by itself.
 *
 * Who leaves while something is on its way is held for the first seconds, then asked, then let go; it goes on being
 * sent. What its answer leads to is opened by `useLeadOn`.
 */
export function useLeave({ isBusy = false, isChanged = false }: Open) {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  const isLeft = useIsLeft();
  const sending = useRef<{ begun: number; question?: ReturnType<typeof setTimeout> }>(undefined);

  useEffect(() => {
    if (!isBusy) return;
    const own = { begun: Date.now(), question: undefined };
    sending.current = own;
    return () => {
      clearTimeout(own.question);
      sending.current = undefined;
      wishes.delete(key);
    };
  }, [isBusy, key]);

  const leave = (close: () => void, ask = askToDiscard) => {
    const own = sending.current;
    const go = () => letGo(close);
    // What is drawn for a moment longer than its page has been asked about with it.
    if (isLeft()) return go();
    // What was changed may be on its way by then, or saved, and this closed.
    const discard = () => {
      if (sending.current) leave(close);
      else if (!isLeft()) go();
    };
    if (!own) return isChanged ? ask(discard) : go();
    // The answer may come under the question, and close the page or say what went wrong.
    const goUnlessAnswered = () => {
      if (sending.current === own) go();
    };
    wishes.set(key, close);
    clearTimeout(own.question);
    own.question = setTimeout(
      () => {
        wishes.delete(key);
        askToGo(goUnlessAnswered);
      },
      own.begun + HELD_MS - Date.now(),
    );
  };

  const holdBack = useEffectEvent((event: RemoveEvent) => {
    // Where a page and a form over it both hold back the same step, one of them asks.
    if (isLetGo || event.defaultPrevented || !(isBusy || isChanged)) return;
    event.preventDefault();
    leave(() => navigation.dispatch(event.data.action));
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => holdBack(event)), [navigation]);
  return leave;
}

/** Opens something over a screen, and waits while the student looks at something else. */
export function whenFocused(navigation: AppNavigation, open: () => void) {
  if (navigation.isFocused()) return open();
  const stop = navigation.addListener('focus', () => {
    stop();
    open();
  });
}

/**
 * Opens what an answer leads to. Who has left the screen that waited for it stays where they are, and who has asked to
 * leave meanwhile is let out instead. Both are told the `result`, where there is one that can't be taken back.
 */
export function useLeadOn() {
  const navigation = useAppNavigation();
  const { key } = useRoute();
  const isLeft = useIsLeft();
  return (open: () => void, result?: string) => {
    const wish = wishes.get(key);
    if (result && (wish || isLeft())) showAlert(t('general.text.info'), result);
    if (!isLeft()) whenFocused(navigation, () => letGo(wish ?? open));
  };
}

const askToDiscard = (discard: () => void) =>
  askBefore(t('shell.discard.title'), t('shell.discard.text'), discard, t('general.actions.close'));

const askToGo = (go: () => void) =>
  showAlert(t('shell.noAnswer.title'), t('shell.noAnswer.text'), [
    { text: t('shell.noAnswer.wait'), style: 'cancel' },
    { text: t('general.actions.close'), style: 'destructive', onPress: go },
  ]);
