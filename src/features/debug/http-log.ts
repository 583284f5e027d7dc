import type { Message } from '@bufbuild/protobuf';
import { ProjectModePlugin } from '~/host/project-mode';

/** Keeps an answer of the service in a database for `HttpList`, but only in a build for testers. */
export async function logResponse(url: string, response: Message): Promise<void> {
  try {
    if (!(await ProjectModePlugin.isProjectMode())) return;
    const { HttpDB } = await import('~/data/http-db');
    await HttpDB.handleResponse(url, response);
  } catch (error) {
    console.error(error);
  }
}
