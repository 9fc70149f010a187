import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { useAppNavigation } from './routes';
import { useStayWhile } from './useBackKey';

/**
 * Keeps a screen, and all that was typed in it, until it is known whether that was saved: neither key, arrow nor swipe
 * close it. What it returns goes back once that has happened.
 */
export function useStayUntilSaved(isSaving: boolean) {
  const navigation = useAppNavigation();
  const isSaved = useRef(false);
  useStayWhile(isSaving);
  usePreventRemove(isSaving, ({ data }) => {
    if (isSaved.current) navigation.dispatch(data.action);
  });
  return () => {
    isSaved.current = true;
    navigation.goBack();
  };
}
