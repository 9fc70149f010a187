import * as v from 'valibot';
import type { PickedImage } from '#/platform/pictures/imagePicker.types';

/** One picked just now, one that the service holds and never gets again, or none. */
export type FormPicture = PickedImage | { type?: 'existing'; uri?: string } | '' | null;

export const storedPicture = (picture: { default?: string } | null | undefined): FormPicture =>
  picture?.default ? { type: 'existing', uri: picture.default } : {};

export const hasPicture = (picture: FormPicture) => Boolean(picture ? picture.uri : '');

export const picture = v.custom<FormPicture>(() => true);
export const neededPicture = v.custom<FormPicture>((value) => hasPicture(value as FormPicture));
