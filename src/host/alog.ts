import { hostPort, unlessRefused } from './port';

async function write(method: string, tag: string, message: string): Promise<void> {
  await unlessRefused(hostPort().invoke('alog', method, { tag, message }));
}

/** The host's diagnostic log. By habit the tag is the name of the class that writes. */
export const Alog = {
  verbose: (tag: string, message: string) => write('alog_verbose', tag, message),
  debug: (tag: string, message: string) => write('alog_debug', tag, message),
  info: (tag: string, message: string) => write('alog_info', tag, message),
  error: (tag: string, message: string) => write('alog_error', tag, message),
};
