export type { PickedImage } from './imagePicker.types';

import type { PickImage, PickOptions } from './imagePicker.types';
import { keptArea, PICTURE_QUALITY, storedSize } from './pictureSize';

/**
 * Resolves once, with the chosen file or with null, and never rejects by itself.
 */
function chooseFile(source: PickOptions['source']): Promise<File | null> {
  return new Promise((resolve) => {
    const input = document.createElement('input');
    input.type = 'file';
    input.accept = 'image/*';
    input.hidden = true;
    if (source === 'camera') {
      input.capture = 'environment';
    }
    // Both endings go through here, so the hidden input doesn't stay behind in the page.
    const finish = (file: File | null) => {
      input.remove();
      resolve(file);
    };
    input.onchange = () => finish(input.files?.[0] ?? null);
    // Without this a closed dialog would leave the promise open and the caller waiting forever.
    input.oncancel = () => finish(null);
    document.body.append(input);
    input.click();
  });
}

async function toJpeg(file: File, crop: boolean) {
  const picture = await createImageBitmap(file);
  const area = keptArea(picture.width, picture.height, crop);
  // The canvas gets the stored size at once, so the one `drawImage` below both cuts out the area
  // and scales it: a 3000 by 1500 picture is drawn onto 1080 by 540.
  const { width, height } = storedSize(area);
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  const context = canvas.getContext('2d')!;
  // A JPEG has no transparency: without paper under it, see-through parts turn black.
  context.fillStyle = '#fff';
  context.fillRect(0, 0, width, height);
  context.drawImage(picture, area.x, area.y, area.width, area.height, 0, 0, width, height);
  // Frees the decoded pixels without waiting for garbage collection.
  picture.close();
  return canvas.toDataURL('image/jpeg', PICTURE_QUALITY);
}

export const pickImage: PickImage = async ({ source, crop, base64 }) => {
  const file = await chooseFile(source);
  if (!file) {
    return 'cancelled';
  }
  try {
    const uri = await toJpeg(file, crop);
    // The name loses just its last ending, so `cat.v2.png` becomes `cat.v2.jpg`. `base64` is what
    // follows the comma of the data URL.
    return {
      uri,
      type: 'image/jpeg',
      name: `${file.name.replace(/\.[^.]*$/, '')}.jpg`,
      base64: base64 ? uri.slice(uri.indexOf(',') + 1) : undefined,
    };
  } catch {
    return 'unreadable';
  }
};
