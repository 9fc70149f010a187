import { File } from 'expo-file-system';
import type { PickedImage } from './imagePicker.types';

/** Expo's `fetch` sends what can give its bytes, and refuses the record of an address that React Native's own takes. */
export async function appendPicture(form: FormData, field: string, { uri, type, name }: PickedImage): Promise<void> {
  const file = new File(uri);
  form.append(field, { type, name, size: file.size ?? 0, bytes: () => file.bytes() } as unknown as Blob);
}

/** How many bytes of files a form carries. */
export const sizeOfFiles = (form: FormData): number =>
  (form as unknown as { getParts: () => { size?: number }[] }).getParts().reduce((sum, { size = 0 }) => sum + size, 0);
