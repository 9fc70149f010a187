import { useAppDispatch, useAppSelector } from '#/core/hooks';
import { tellFailure } from '#/core/requests/tellFailure';
import { getTourTaken, setTourTaken } from '#/core/sharedUtils';
import { UserActions } from './actions';

/** A card that shows until the student has read it. */
export function useTour(tour: string) {
  const dispatch = useAppDispatch();
  const taken = useAppSelector(({ user }) => user.current.takenTours) ?? 0;
  return {
    isTaken: getTourTaken(taken, tour),
    take: () => dispatch(UserActions.onSetTakenToursRequest({ next: setTourTaken(taken, tour) }, tellFailure)),
  };
}
