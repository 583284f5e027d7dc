import { hostPort, unlessRefused } from './port';

/** Gives a function that writes a line to the log and doesn't wait for the host. A line that is refused is lost. */
function writer(method: string) {
  return (tag: string, message: string): void => void write(method, tag, message);
}

async function write(method: string, tag: string, message: string): Promise<void> {
  await unlessRefused(hostPort().invoke('alog', method, { tag, message }));
}

/** The host's diagnostic log. The tag is mostly the name of the class that writes. */
export const Alog = {
  verbose: writer('alog_verbose'),
  debug: writer('alog_debug'),
  info: writer('alog_info'),
  error: writer('alog_error'),
};
