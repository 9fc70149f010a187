/** Text entries that outlive the app's run. */
export interface KeyValueStorage {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  clear(): Promise<void>;
}

/** Entries of any length that are unreadable to whoever copies the storage. What can't be decrypted reads as null. */
export interface SecureStorage {
  read(key: string): Promise<string | null>;
  write(key: string, value: string): Promise<void>;
  erase(key: string): Promise<void>;
  /** Starts the app anew if that is due after another tab of the browser has written or erased the entry. */
  restartAfterOthers(key: string, isDue: () => Promise<boolean>): void;
}
