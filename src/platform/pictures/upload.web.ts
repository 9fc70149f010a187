/*
 * Puts a picked picture into a form as a real blob and adds up the bytes of a form's files; text
 * fields count as nothing.
 */
import type { PickedImage } from './imagePicker.types';

export async function appendPicture(form: FormData, field: string, { uri, name }: PickedImage): Promise<void> {
  const picture = await fetch(uri);
  form.append(field, await picture.blob(), name);
}

export const sizeOfFiles = (form: FormData): number =>
  [...(form as unknown as Iterable<[string, unknown]>)].reduce(
    (sum, [, value]) => sum + (value instanceof Blob ? value.size : 0),
    0,
  );
