import type { PickedImage } from './imagePicker.types';

export async function appendPicture(form: FormData, field: string, { uri, name }: PickedImage): Promise<void> {
  const picture = await fetch(uri);
  form.append(field, await picture.blob(), name);
}

export const hasFile = (form: FormData): boolean =>
  [...(form as unknown as Iterable<[string, unknown]>)].some(([, value]) => value instanceof Blob);
