import { Area } from './area';

/** Pictures that people sent, by the address at which they are shown. */
export class Uploads extends Area {
  files = new Map<string, { type: string; bytes: Buffer }>();

  async keep(file: File) {
    const address = `/media/upload/${this.world.nextId()}`;
    this.files.set(address, { type: file.type, bytes: Buffer.from(await file.arrayBuffer()) });
    return address;
  }
}
