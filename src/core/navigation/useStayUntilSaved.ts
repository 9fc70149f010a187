import { usePreventRemove } from '@react-navigation/native';
import { useRef } from 'react';
import { askToDiscard } from '../askToDiscard';
import { useAppNavigation } from './routes';

/**
 * Keeps a screen, and all that was changed in it, until it is known whether that was saved: neither key, arrow nor
 * swipe close it. Before it is being saved they ask. What it returns goes back once that has happened.
 */
export function useStayUntilSaved(isSaving: boolean, isChanged: boolean) {
  const navigation = useAppNavigation();
  const isSaved = useRef(false);
  usePreventRemove(isSaving || isChanged, ({ data }) => {
    const goOn = () => navigation.dispatch(data.action);
    if (isSaved.current) goOn();
    else if (!isSaving) askToDiscard(goOn);
  });
  return () => {
    isSaved.current = true;
    navigation.goBack();
  };
}
