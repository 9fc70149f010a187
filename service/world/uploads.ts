import { Area } from './area';
import { sized } from './pictures';

/** Pictures that people sent, by the address at which they are shown. */
export class Uploads extends Area {
  files = new Map<string, { type: string; bytes: Buffer }>();

  async keep(file: File) {
    const address = `/media/upload/${this.world.nextId()}`;
    this.files.set(address, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
    return address;
  }

  /** For pictures that come as Base64 text inside a record; the number names them when they are used again. */
  keepText(base64: string) {
    const imageId = this.world.nextId();
    const address = `/media/upload/${imageId}`;
    this.files.set(address, { type: 'image/jpeg', bytes: Buffer.from(base64, 'base64') });
    return { ...sized(address), imageId };
  }
}
