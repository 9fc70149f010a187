export interface PickOptions {
  source: 'camera' | 'gallary';
  /** A square picture in place of one that keeps its proportions. */
  crop: boolean;
  base64?: boolean;
}

/** A picture on this device, ready to be shown or uploaded. */
export interface PickedImage {
  uri: string;
  type: string;
  name: string;
  base64?: string;
}

/** The picture, or why there is none. */
export type PickImage = (options: PickOptions) => Promise<PickedImage | 'cancelled' | 'cameraRefused' | 'unreadable'>;
