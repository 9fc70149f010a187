import * as v from 'valibot';

/** A picture that travels inside its record: only a newly picked one has its text. */
export interface TextPicture {
  uri?: string;
  base64?: string;
  /** Names one that the service holds. */
  imageId?: number;
}

export const storedTextPicture = (image: { default?: string; imageId?: number } = {}): TextPicture => ({
  uri: image.default,
  imageId: image.imageId,
});

export const neededTextPicture = v.pipe(
  v.custom<TextPicture>(() => true),
  v.check(({ uri }) => Boolean(uri?.trim())),
);
