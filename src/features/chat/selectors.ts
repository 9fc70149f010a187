/*
 * Reads a chat's participants from the store, with an empty list for an unknown chat.
 */
import { CHAT_ID } from '#/core/requests/actionTypes';
import type { RootState } from '#/core/rootState';
import type { ChatParticipant, ChatTarget } from './types';

/**
 * One shared array keeps the result identical between calls; a new one each time would make
 * useAppSelector rerender needlessly.
 */
const NOBODY: ChatParticipant[] = [];

export const selectParticipants = ({ chat }: RootState, target: ChatTarget) =>
  chat.chatGroups[CHAT_ID(target)]?.chatGroupParticipants ?? NOBODY;
