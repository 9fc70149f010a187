/** @jest-environment node */
import type { SecureStorage } from './storage.types';

// Loaded once: what starts anew in these tests is the app, not the packages.
const mockCrypto = jest.requireActual('expo-crypto');
/**
 * Both maps live outside the modules under test, so they outlast `restart` as a phone's storage
 * does.
 */
const mockDeviceStore = new Map<string, string>();
const mockStorage = new Map<string, string>();

jest.mock('expo-crypto', () => mockCrypto);
jest.mock('expo-secure-store', () => ({
  getItemAsync: async (key: string) => mockDeviceStore.get(key) ?? null,
  setItemAsync: async (key: string, value: string) => void mockDeviceStore.set(key, value),
}));
jest.mock('./storage', () => ({
  storage: {
    getItem: async (key: string) => mockStorage.get(key) ?? null,
    setItem: async (key: string, value: string) => void mockStorage.set(key, value),
    removeItem: async (key: string) => void mockStorage.delete(key),
  },
}));

/** The phone's version, as it stands after a start of the app. */
function restart(): SecureStorage {
  // Forgetting the loaded modules makes the `require` below run the file anew, without a key or
  // other state kept in memory.
  jest.resetModules();
  return require('./secureStorage.ts').secureStorage;
}

beforeEach(() => {
  mockDeviceStore.clear();
  mockStorage.clear();
});

test('entries of any length survive a restart and lie encrypted in storage', async () => {
  // The repeated name alone is 12,000 UTF-16 units, and its letters and emoji take one, two and
  // four bytes in UTF-8, so a cut in the wrong place would show.
  const entry = JSON.stringify({ authToken: 'secret', name: 'Åsa 🙂'.repeat(2000) });
  const first = restart();
  // Both writes start before either is done. If each made its own key and only one key were kept,
  // one entry would be unreadable after the restart.
  await Promise.all([first.write('authentication', entry), first.write('other', 'två')]);

  const again = restart();
  expect(await again.read('authentication')).toBe(entry);
  expect(await again.read('other')).toBe('två');
  // Each text is searched both decoded and as it lies, so a secret merely turned into base64 would
  // be found too.
  const stored = [...mockStorage.values()].map((text) => Buffer.from(text, 'base64').toString() + text).join('');
  expect(stored).not.toContain('secret');
  // The long entry is far over this limit, so it can't lie in the device store itself.
  expect([...mockDeviceStore.values()].join('').length).toBeLessThan(2048);
});

test('an entry whose key is gone reads as nothing and can be written anew', async () => {
  await restart().write('authentication', 'old');
  // Only the device store is emptied; the encrypted text stays behind in `mockStorage` with
  // nothing to open it.
  mockDeviceStore.clear();

  const secureStorage = restart();
  expect(await secureStorage.read('authentication')).toBeNull();
  // Written by the same instance that has just failed to read, so no second restart is needed to
  // recover.
  await secureStorage.write('authentication', 'new');
  expect(await secureStorage.read('authentication')).toBe('new');
  await secureStorage.erase('authentication');
  expect(await secureStorage.read('authentication')).toBeNull();
});
