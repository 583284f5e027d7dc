import { hostPort } from './port';

/** The bytes of a file that the phone has handed over by its path. */
export async function readFile(path: string): Promise<Uint8Array<ArrayBuffer>> {
  return (await hostPort().invoke('files', 'read', { path })) as Uint8Array<ArrayBuffer>;
}
