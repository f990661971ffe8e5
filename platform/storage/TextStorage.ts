/** Stores strings by key, for example in a file or in the phone's keychain. */
export type TextStorage = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, text: string): Promise<void>;
  removeItem(key: string): Promise<void>;
};
