import type { OrderDTO } from '../types';
import { lookUpOrder } from './lookUpOrder';

const FIRST_DELAY = 5000;

interface Polling {
  orderId: number;
  attempts: number;
  /** The first wait is no longer, and each later one at most twice the one before; in milliseconds. */
  firstDelay?: number;
  /** No wait is longer. */
  longestDelay: number;
  /** What each look found; nothing where there was no answer. */
  onCheck: (order: OrderDTO | undefined, step: { count: number; isLast: boolean }) => void;
}

/** Looks at an order again and again, after waits that grow and differ from phone to phone. Returns the way to stop. */
export function pollOrder({ orderId, attempts, firstDelay = FIRST_DELAY, longestDelay, onCheck }: Polling): () => void {
  let isStopped = false;
  let timer: ReturnType<typeof setTimeout>;

  const check = async (count: number) => {
    const order = await lookUpOrder(orderId);
    if (isStopped) return;
    const isLast = count >= attempts;
    if (!isLast) wait(count + 1);
    onCheck(order, { count, isLast });
  };
  const wait = (count: number) => {
    const most = Math.min(longestDelay, firstDelay * 2 ** (count - 1));
    timer = setTimeout(() => void check(count), Math.random() * most);
  };

  wait(1);
  return () => {
    clearTimeout(timer);
    isStopped = true;
  };
}
