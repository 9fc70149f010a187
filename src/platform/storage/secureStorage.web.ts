import { storage } from './storage';
import type { SecureStorage } from './storage.types';

const ENTRY_PREFIX = 'secure.';
const DATABASE = 'zeltora';
const KEYS = 'keys';
const KEY_NAME = 'storageKey';
const IV_LENGTH = 12;

// Browsers offer encryption only to pages from https or localhost. A page from another address is somebody's
// development build opened over the local network: there the entries lie in plain text.
const canEncrypt = () => Boolean(globalThis.crypto?.subtle && globalThis.indexedDB);

function settled<T>(request: IDBRequest<T>): Promise<T> {
  return new Promise((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });
}

async function loadKey(): Promise<CryptoKey> {
  const opening = indexedDB.open(DATABASE, 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(KEYS);
  const database = await settled(opening);
  try {
    const find = (keys: IDBObjectStore): Promise<CryptoKey | undefined> => settled(keys.get(KEY_NAME));
    const known = await find(database.transaction(KEYS).objectStore(KEYS));
    if (known) {
      return known;
    }
    const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt']);
    // Looking again and storing share a transaction, so that two windows end up with the same key.
    const keys = database.transaction(KEYS, 'readwrite').objectStore(KEYS);
    const found = await find(keys);
    if (found) {
      return found;
    }
    await settled(keys.put(made, KEY_NAME));
    return made;
  } finally {
    database.close();
  }
}

let keptKey: Promise<CryptoKey> | undefined;

function storageKey() {
  keptKey ??= loadKey().catch((error) => {
    keptKey = undefined;
    throw error;
  });
  return keptKey;
}

const toText = (bytes: Uint8Array) => btoa(Array.from(bytes, (byte) => String.fromCharCode(byte)).join(''));
const toBytes = (text: string) => Uint8Array.from(atob(text), (character) => character.charCodeAt(0));

export const secureStorage: SecureStorage = {
  async read(key) {
    // The first entry may be written just before the page closes: by then the key has to be there.
    if (canEncrypt()) storageKey().catch(() => undefined);
    const entry = await storage.getItem(ENTRY_PREFIX + key);
    if (!entry || !canEncrypt()) {
      return entry;
    }
    try {
      const bytes = toBytes(entry);
      const iv = bytes.slice(0, IV_LENGTH);
      const opened = await crypto.subtle.decrypt({ name: 'AES-GCM', iv }, await storageKey(), bytes.slice(IV_LENGTH));
      return new TextDecoder().decode(opened);
    } catch {
      return null;
    }
  },

  async write(key, value) {
    if (!canEncrypt()) {
      return storage.setItem(ENTRY_PREFIX + key, value);
    }
    const iv = crypto.getRandomValues(new Uint8Array(IV_LENGTH));
    const sealed = await crypto.subtle.encrypt(
      { name: 'AES-GCM', iv },
      await storageKey(),
      new TextEncoder().encode(value),
    );
    await storage.setItem(ENTRY_PREFIX + key, toText(new Uint8Array([...iv, ...new Uint8Array(sealed)])));
  },

  erase: (key) => storage.removeItem(ENTRY_PREFIX + key),

  restartAfterOthers: (key, isDue) =>
    window.addEventListener('storage', async (event) => {
      // Who erases everything names no entry.
      if ([null, ENTRY_PREFIX + key].includes(event.key) && (await isDue())) window.location.reload();
    }),
};
