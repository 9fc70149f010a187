import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto';
import * as SecureStore from 'expo-secure-store';
import { storage } from './storage';
import type { SecureStorage } from './storage.types';

// The device's secure store takes small values only, so it keeps the key, and entries lie encrypted in plain storage.
const KEY_NAME = 'zeltora.storageKey';
const ENTRY_PREFIX = 'secure.';

let keptKey: Promise<AESEncryptionKey> | undefined;

async function loadKey() {
  const encoded = await SecureStore.getItemAsync(KEY_NAME);
  if (encoded) {
    return AESEncryptionKey.import(encoded, 'base64');
  }
  const key = await AESEncryptionKey.generate();
  await SecureStore.setItemAsync(KEY_NAME, await key.encoded('base64'), {
    keychainAccessible: SecureStore.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  });
  return key;
}

/** One promise for everybody, so that two first writes can't make two keys. A failure is not kept. */
function storageKey() {
  keptKey ??= loadKey().catch((error) => {
    keptKey = undefined;
    throw error;
  });
  return keptKey;
}

export const secureStorage: SecureStorage = {
  async read(key) {
    // The first entry may be written just before the app is closed: by then the key has to be there.
    storageKey().catch(() => undefined);
    const sealed = await storage.getItem(ENTRY_PREFIX + key);
    if (!sealed) {
      return null;
    }
    try {
      const opened = await aesDecryptAsync(AESSealedData.fromCombined(sealed), await storageKey(), { output: 'bytes' });
      return new TextDecoder().decode(opened);
    } catch {
      return null;
    }
  },

  async write(key, value) {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(value), await storageKey());
    await storage.setItem(ENTRY_PREFIX + key, await sealed.combined('base64'));
  },

  erase: (key) => storage.removeItem(ENTRY_PREFIX + key),

  restartAfterOthers: () => undefined,
};
