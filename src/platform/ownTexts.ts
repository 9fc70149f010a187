export type OwnText =
  | 'copied'
  | 'allowCamera'
  | 'cameraNeeded'
  | 'codeText'
  | 'useCode'
  | 'change'
  | 'pay'
  | 'saveCard'
  | 'saveEmptyCard'
  | 'noMoney'
  | 'fail'
  | 'cancel'
  | 'openInTab'
  | 'pageFailed'
  | 'tryAgain';

let read: (key: OwnText) => string = () => '';

/** The words come from the app's tables, which build on this folder. */
export const setOwnTexts = (reader: typeof read): void => {
  read = reader;
};

/** What the stand-ins for the phone's own sheets say, in the reader's language. */
export const ownText = (key: OwnText): string => read(key);
