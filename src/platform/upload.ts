import type { PickedImage } from './imagePicker.types';

/** The phone's form data reads the file itself from a record of this shape, which the DOM's types don't know. */
export async function appendPicture(form: FormData, field: string, { uri, type, name }: PickedImage): Promise<void> {
  form.append(field, { uri, type, name } as unknown as Blob);
}

/** Whether a form carries a file, and so may take long to send. */
export const hasFile = (form: FormData): boolean =>
  (form as unknown as { getParts: () => object[] }).getParts().some((part) => 'uri' in part);
