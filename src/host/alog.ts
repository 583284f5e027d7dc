import { hostPort, unlessRefused } from './port';

/** Nobody waits for a line of the log, nor does anything fail with it. */
function writer(method: string) {
  return (tag: string, message: string): void => void write(method, tag, message);
}

async function write(method: string, tag: string, message: string): Promise<void> {
  await unlessRefused(hostPort().invoke('alog', method, { tag, message }));
}

/** The host's diagnostic log. By habit the tag is the name of the class that writes. */
export const Alog = {
  verbose: writer('alog_verbose'),
  debug: writer('alog_debug'),
  info: writer('alog_info'),
  error: writer('alog_error'),
};
