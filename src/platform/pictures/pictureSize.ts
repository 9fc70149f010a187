const MAX_PICTURE_SIDE = 1080;
export const PICTURE_QUALITY = 0.6;

export interface PictureArea {
  x: number;
  y: number;
  width: number;
  height: number;
}

/** The part of the picture that is kept: all of it, or the square in its middle. */
export function keptArea(width: number, height: number, crop: boolean): PictureArea {
  if (!crop) {
    return { x: 0, y: 0, width, height };
  }
  const side = Math.min(width, height);
  return { x: Math.floor((width - side) / 2), y: Math.floor((height - side) / 2), width: side, height: side };
}

/** The size to store: small pictures stay as they are, large ones shrink in proportion. */
export function storedSize({ width, height }: Pick<PictureArea, 'width' | 'height'>) {
  const scale = Math.min(1, MAX_PICTURE_SIDE / Math.max(width, height));
  return { width: Math.max(1, Math.round(width * scale)), height: Math.max(1, Math.round(height * scale)) };
}
