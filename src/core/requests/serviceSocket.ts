import { Client, ReconnectionTimeMode } from '@stomp/stompjs';
import SockJS from 'sockjs-client';
import { settings } from '#/platform/settings';
import { getState, signedInId } from '../store';

/** "failed" from an attempt that came to nothing until one succeeds; attempts go on meanwhile. */
export type SocketState = 'connecting' | 'connected' | 'failed';

interface Listener {
  destination: string;
  onMessage: (body: unknown) => void;
  onState: (state: SocketState) => void;
  /** Without it a lost connection stays lost. */
  reconnects?: boolean;
}

/** Doubled by each attempt that fails. */
const RECONNECT_DELAY = 2000;
const LONGEST_RECONNECT_DELAY = 30_000;
/** A connection may open and then say nothing. But on a slow line it takes three exchanges, each of several seconds. */
const TIME_TO_CONNECT = 30_000;
/** Whoever does not try again has another way, and somebody who waits for it. */
const TIME_FOR_ONE_TRY = 10_000;

function read(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

/** Hears what the service tells the signed-in student; returns the way to stop. Nothing is ever sent this way. */
export function listenToService({ destination, onMessage, onState, reconnects = true }: Listener): () => void {
  let wasConnected = false;
  let isOver = false;
  const tell = (state: SocketState) => {
    if (!isOver) onState(state);
  };
  const client = new Client({
    connectionTimeout: reconnects ? TIME_TO_CONNECT : TIME_FOR_ONE_TRY,
    // A service that comes back is not to meet everybody in the same moment.
    reconnectDelay: reconnects ? RECONNECT_DELAY * (0.5 + Math.random()) : 0,
    reconnectTimeMode: ReconnectionTimeMode.EXPONENTIAL,
    maxReconnectDelay: LONGEST_RECONNECT_DELAY,
    webSocketFactory: () => {
      // The token may have been renewed since the last attempt.
      const token = encodeURIComponent(getState().authentication.instance?.authToken ?? '');
      return new SockJS(`${settings.serviceOrigin}/ws-connect?token=${token}`);
    },
    onConnect: () => {
      wasConnected = true;
      const id = String(signedInId() ?? 0);
      client.subscribe(destination, ({ body }) => !isOver && onMessage(read(body)), { id });
      tell('connected');
    },
    onWebSocketClose: () => {
      tell(wasConnected ? 'connecting' : 'failed');
      wasConnected = false;
    },
  });
  client.activate();
  return () => {
    isOver = true;
    void client.deactivate();
  };
}
