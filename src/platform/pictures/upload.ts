import { File } from 'expo-file-system';
import type { PickedImage } from './imagePicker.types';

/** Expo's `fetch` sends what can give its bytes, and refuses the record of an address that React Native's own takes. */
export async function appendPicture(form: FormData, field: string, { uri, type, name }: PickedImage): Promise<void> {
  form.append(field, { type, name, bytes: () => new File(uri).bytes() } as unknown as Blob);
}

/** Whether a form carries a file, and so may take long to send. */
export const hasFile = (form: FormData): boolean =>
  (form as unknown as { getParts: () => object[] }).getParts().some((part) => 'bytes' in part);
