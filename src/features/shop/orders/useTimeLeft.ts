import { useEffect, useState } from 'react';
import { getDateDiffFromNow } from '#/core/dateTimeUtils';

/** A purchase has to end before the service gives its reservation up. */
const MARGIN = 30_000;

const timeLeft = (endDate?: string) => (endDate ? Math.max(0, getDateDiffFromNow(endDate) - MARGIN) : 0);

/** Less than a second shows as none. */
export const hasTimeLeft = (endDate?: string) => timeLeft(endDate) >= 1000;

const twoDigits = (number: number) => String(number).padStart(2, '0');

export function asMinutes(milliseconds: number) {
  const seconds = Math.floor(milliseconds / 1000);
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`;
}

/** Milliseconds until a reservation is too old to be paid for, read from the clock every second. */
export function useTimeLeft(endDate?: string) {
  const [left, setLeft] = useState(() => timeLeft(endDate));
  useEffect(() => {
    const look = () => setLeft(timeLeft(endDate));
    look();
    const timer = endDate ? setInterval(look, 1000) : undefined;
    return () => clearInterval(timer);
  }, [endDate]);
  return left;
}
