/*
 * Keeps entries in the browser's `localStorage`. The methods are async, so a full or blocked
 * storage rejects instead of throwing at once.
 */
import type { KeyValueStorage } from './storage.types';

export const storage: KeyValueStorage = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, value) => localStorage.setItem(key, value),
  removeItem: async (key) => localStorage.removeItem(key),
  keys: async () => Object.keys(localStorage),
  clear: async () => localStorage.clear(),
};
