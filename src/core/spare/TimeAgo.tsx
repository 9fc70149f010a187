import { useTimeAgo } from '../useTimeAgo';

const TimeAgo = ({ time }: { time: string }) => useTimeAgo(time);

/** How long ago something was, to stand inside a text: it moves on by itself. */
export const getTimeAgoString = (time: string | null | undefined) => (time ? <TimeAgo time={time} /> : '');
