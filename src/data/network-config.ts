import type { Message } from '@bufbuild/protobuf';
import { deployment } from '~/host/deployment';
import { ProjectModePlugin } from '~/host/project-mode';
import { getUserAgent } from './user-agent';
import { WJQuiboClient } from './wj-quibo-client';

let client: Promise<WJQuiboClient> | null = null;
let logResponse = (_url: string, _response: Message): void => {};

/** The one client of the service. Its host is chosen at the first call and stays for the life of the process. */
export function quiboClient(): Promise<WJQuiboClient> {
  client ??= createClient();
  return client;
}

/** Whether requests go to the test service. Only there can testers clear their data, or clock in without studying. */
export async function isOnTestService(): Promise<boolean> {
  return (await quiboClient()).host === deployment.testServiceHost;
}

/** Sets the function that logs what the service's operations answer. */
export function setRequestLog(log: (url: string, response: Message) => void): void {
  logResponse = log;
}

/** The address of a web page on the service host. */
export async function getFullUri(path: string, query?: Record<string, string>): Promise<string> {
  return (await quiboClient()).getUri(path, query);
}

/** Where the push channel connects to. */
export async function getWsUri(): Promise<string> {
  return (await isOnTestService()) ? `ws://${deployment.testPushHost}/ws/v2` : `wss://${deployment.pushHost}/ws/v2`;
}

async function createClient(): Promise<WJQuiboClient> {
  const host = await getChosenHost(deployment.serviceHost);
  return new WJQuiboClient({
    host,
    isHttps: host === deployment.serviceHost,
    userAgent: await getUserAgent(),
    commonParams: { qel_version: '2' },
    responseCallback: (url, response) => logResponse(url, response),
  });
}

/** The host to use: `production` for learners, and for testers the service host that they have chosen. */
export async function getChosenHost(production: string): Promise<string> {
  try {
    if (await ProjectModePlugin.isProjectMode()) return await ProjectModePlugin.getServerHost();
  } catch (error) {
    console.log(`${error}`);
  }
  return production;
}
