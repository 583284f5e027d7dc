/** Held by the worker that holds a folder's files, to its end. Whoever gets it next finds them let go. */
export const filesLock = (folder: string) => `kivo-files-${folder}`;
