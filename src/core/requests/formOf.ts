import type { PickedImage } from '#/platform/pictures/imagePicker.types';
import { appendPicture } from '#/platform/pictures/upload';

const isPicked = (part: object): part is PickedImage => 'name' in part;

/**
 * What is sent beside a picture. The service reads the parts in this order: lists as text, and neither what has no value
 * nor a picture that it has already.
 */
export async function formOf<Name extends string>(parts: Record<Name, unknown>) {
  const form = new FormData();
  for (const [name, part] of Object.entries(parts)) {
    if (Array.isArray(part) || (part !== undefined && typeof part !== 'object')) form.append(name, String(part));
    else if (part && isPicked(part)) await appendPicture(form, name, part);
  }
  return form;
}
