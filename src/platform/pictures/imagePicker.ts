export type { PickedImage } from './imagePicker.types';

import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import * as Picker from 'expo-image-picker';
import { appPlatform } from '../device';
import { cover } from '../window/modalKeeper';
import type { PickImage } from './imagePicker.types';
import { keptArea, PICTURE_QUALITY, storedSize } from './pictureSize';

/** The phone's own name for the picture. An iPhone names its pictures after a format that was just left behind. */
function pictureName({ fileName, uri }: Picker.ImagePickerAsset) {
  const name = fileName || `.${uri.split('.').pop()}`;
  // `IMG_1.HEIC` becomes `IMG_1.JPG`. The name is cut at its first dot, so `my.cat.heic` becomes
  // `my.JPG`.
  return appPlatform === 'ios' && /\.(heic|HEIC)$/.test(name) ? `${name.split('.')[0]}.JPG` : name;
}

async function choose(source: 'camera' | 'gallary', crop: boolean) {
  const options: Picker.ImagePickerOptions = {
    mediaTypes: ['images'],
    allowsEditing: crop,
    aspect: [1, 1],
    quality: 1,
  };
  if (source === 'gallary') {
    return Picker.launchImageLibraryAsync(options);
  }
  return Picker.launchCameraAsync(options);
}

export const pickImage: PickImage = async ({ source, crop, base64 = false }) => {
  try {
    // Only the camera needs this permission here; the gallery opens without asking.
    if (source === 'camera' && !(await Picker.requestCameraPermissionsAsync()).granted) {
      return 'cameraRefused';
    }
    // A closed picker has no assets, and `cover` may give no answer at all; both end as a cancel.
    const picked = (await cover(() => choose(source, crop)))?.assets?.[0];
    if (!picked) {
      return 'cancelled';
    }
    // The area is measured in the pixels of the picked picture, so the crop has to come before the
    // resize. With `crop` set, this makes the picture exactly square whatever the editor gave
    // back.
    const area = keptArea(picked.width, picked.height, crop);
    const picture = await ImageManipulator.manipulate(picked.uri)
      .crop({ originX: area.x, originY: area.y, width: area.width, height: area.height })
      .resize(storedSize(area))
      .renderAsync();
    const saved = await picture.saveAsync({ format: SaveFormat.JPEG, compress: PICTURE_QUALITY, base64 });
    return { uri: saved.uri, type: 'image/jpeg', name: pictureName(picked), base64: saved.base64 };
  } catch {
    return 'unreadable';
  }
};
