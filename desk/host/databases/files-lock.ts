/**
 * The name of the lock that a worker holds while it uses a folder's files. They may become free a moment later than the
 * lock.
 */
export const filesLockName = (folder: string) => `kivo-files-${folder}`;
