import { HostError } from '~/host/port';

/** The files that the phone has handed to the client, under paths like a phone's. */
export class Files {
  private readonly _files = new Map<string, Blob>();

  add(content: Blob, ending: string): string {
    const path = `/data/user/0/com.lumavox.kivo/cache/${this._files.size + 1}.${ending}`;
    this._files.set(path, content);
    return path;
  }

  get(path: string): Blob {
    const file = this._files.get(path);
    if (!file) throw new HostError('no_file', `There is no file ${path}`);
    return file;
  }
}
