import type { Server } from 'node:http';
import { FrameImpl, Parser } from '@stomp/stompjs';
import sockjs, { type Connection } from 'sockjs';
import type { World } from './world/world';

interface Subscription {
  connection: Connection;
  id: string;
  destination: string;
  studentId: number;
}

/** Messages to students while they look: STOMP over SockJS, the student known by the token in the address. */
export function createSocket(server: Server, getWorld: () => World) {
  let subscriptions: Subscription[] = [];
  const endpoint = sockjs.createServer({ prefix: '/ws-connect', log: () => undefined });

  const send = (connection: Connection, command: string, headers: Record<string, string>, body = '') =>
    connection.write(
      String(FrameImpl.marshall({ command, headers, body, escapeHeaderValues: true, skipContentLengthHeader: true })),
    );

  endpoint.on('connection', (connection: Connection) => {
    const token = new URL(connection.url, 'http://localhost').searchParams.get('token') ?? '';
    const student = getWorld().studentByToken(token);
    const parser = new Parser(
      (raw) => {
        const { command, headers } = FrameImpl.fromRawFrame(raw, true);
        if (command === 'CONNECT' || command === 'STOMP') {
          if (!student) {
            send(connection, 'ERROR', { message: 'UNAUTHORIZED' });
            connection.close();
          } else send(connection, 'CONNECTED', { version: '1.2', 'heart-beat': '0,0' });
        } else if (command === 'SUBSCRIBE' && student) {
          subscriptions.push({ connection, id: headers.id, destination: headers.destination, studentId: student.id });
        } else if (command === 'UNSUBSCRIBE') {
          subscriptions = subscriptions.filter((entry) => entry.connection !== connection || entry.id !== headers.id);
        }
        if (headers.receipt) send(connection, 'RECEIPT', { 'receipt-id': headers.receipt });
      },
      () => undefined,
    );
    connection.on('data', (text: string) => parser.parseChunk(text));
    connection.on('close', () => {
      subscriptions = subscriptions.filter((entry) => entry.connection !== connection);
    });
  });
  endpoint.installHandlers(server);

  return {
    sendTo(studentId: number, destination: string, body: unknown) {
      for (const entry of subscriptions) {
        if (entry.studentId !== studentId || entry.destination !== destination) continue;
        const headers = { subscription: entry.id, destination, 'message-id': String(Date.now()) };
        send(entry.connection, 'MESSAGE', headers, JSON.stringify(body));
      }
    },
  };
}
