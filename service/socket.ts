/*
 * Keeps a list of who has subscribed to what and returns the function that sends to them. Each
 * connection has a parser that turns incoming text into frames for receive, which answers them and
 * adds or removes entries. The list is shared by the connections, and entries leave it on
 * UNSUBSCRIBE or when their connection closes.
 */
import type { Server } from 'node:http';
import { FrameImpl, Parser } from '@stomp/stompjs';
import sockjs, { type Connection } from 'sockjs';
import { withOrigin } from './http';
import type { World } from './world/world';

interface Subscription {
  connection: Connection;
  id: string;
  destination: string;
  studentId: number;
}

const HEARTBEAT = 10_000;

/** Messages to students while they look: STOMP over SockJS, the student known by the token in the address. */
export function createSocket(server: Server, getWorld: () => World) {
  let subscriptions: Subscription[] = [];
  let sent = 0;
  const endpoint = sockjs.createServer({ prefix: '/ws-connect', log: () => undefined });

  const send = (connection: Connection, command: string, headers: Record<string, string>, body = '') =>
    connection.write(
      String(FrameImpl.marshall({ command, headers, body, escapeHeaderValues: true, skipContentLengthHeader: true })),
    );

  endpoint.on('connection', (connection: Connection) => {
    const token = new URL(connection.url, 'http://localhost').searchParams.get('token') ?? '';
    // Looked up once for each connection. A refusal waits for the first frame, so that it can be
    // answered with an ERROR frame.
    const student = getWorld().accounts.findStudent(token);
    // A bare newline is a heartbeat in STOMP; the timer has to end with the connection.
    const heartbeat = setInterval(() => connection.write('\n'), HEARTBEAT);

    const receive = ({ command, headers }: FrameImpl) => {
      if (!student) {
        send(connection, 'ERROR', { message: 'UNAUTHORIZED' });
        connection.close();
        return;
      }
      if (command === 'CONNECT' || command === 'STOMP') {
        send(connection, 'CONNECTED', { version: '1.2', 'heart-beat': `${HEARTBEAT},${HEARTBEAT}` });
      } else if (command === 'SUBSCRIBE') {
        subscriptions.push({ connection, id: headers.id, destination: headers.destination, studentId: student.id });
      } else if (command === 'UNSUBSCRIBE') {
        // Ids are unique just within a connection, and two windows may both use '1', so both parts
        // have to match.
        subscriptions = subscriptions.filter((entry) => entry.connection !== connection || entry.id !== headers.id);
      }
      // Comes after the list has changed, so a client that has its receipt for a subscription will
      // get the next message.
      if (headers.receipt) send(connection, 'RECEIPT', { 'receipt-id': headers.receipt });
    };

    const parser = new Parser(
      (raw) => receive(FrameImpl.fromRawFrame(raw, true)),
      () => undefined,
    );
    // A window can send any JSON value; the parser throws on some, which would end the service.
    connection.on('data', (data: unknown) => {
      if (typeof data === 'string') parser.parseChunk(data);
    });
    connection.on('close', () => {
      clearInterval(heartbeat);
      subscriptions = subscriptions.filter((entry) => entry.connection !== connection);
    });
  });
  endpoint.installHandlers(server);

  /** Reaches every window in which the student has subscribed to the destination. */
  return (studentId: number, destination: string, body: unknown) => {
    for (const entry of subscriptions) {
      if (entry.studentId !== studentId || entry.destination !== destination) continue;
      const headers = { subscription: entry.id, destination, 'message-id': String(++sent) };
      // Addresses are completed for each window with the host through which it connected.
      const text = withOrigin(JSON.stringify(body), `http://${entry.connection.headers.host}`);
      send(entry.connection, 'MESSAGE', headers, text);
    }
  };
}
