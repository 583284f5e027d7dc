import { getChosenHost } from '~/data/network-config';
import { Alog } from '~/host/alog';
import { deployment } from '~/host/deployment';
import { KivoRouter } from '~/kit/router/kivo-router';
import { stringifyJson } from '~/toolkit/json';
import { UriUtil } from '~/toolkit/router/uri-util';
import type { BuildContext } from '~/toolkit/widget';

type Params = Record<string, unknown>;

/** How many characters of a page's host fit into the title bar of a small phone. */
const longestHost = 20;

/** A map as the query of an address. Only its values are encoded, not its keys. */
function toQueryText(values: Params): string {
  return Object.entries(values)
    .map(([key, value]) => `${key}=${encode(String(value ?? null))}`)
    .join('&');
}

/** Encodes a text as HTML forms do, except for `*` and `~`, which the service encodes in another way than browsers. */
function encode(text: string): string {
  return new URLSearchParams({ text }).toString().slice('text='.length).replaceAll('*', '%2A').replaceAll('%7E', '~');
}

/** Addresses of the service's web pages. */
export const WebUtil = {
  /** The host of the web pages: the production one, unless a tester has chosen another. */
  getServerHost: (): Promise<string> => getChosenHost(deployment.webHost),

  /** Whether an address is one of the service's own web pages. Some are on the host that also answers requests. */
  async isOwnPage(url: string): Promise<boolean> {
    const { origin } = new URL(url);
    if ([deployment.webHost, deployment.serviceHost].some((host) => origin === `https://${host}`)) return true;
    const host = await WebUtil.getServerHost();
    return origin === `${schemeOf(host)}://${host}`;
  },

  /**
   * The host of a page, for the bar above it. A long name is cut at its start, since its end tells whose page it is.
   */
  hostForTitle(url: string): string {
    const { host } = new URL(url);
    return host.length > longestHost ? `…${host.slice(-longestHost)}` : host;
  },

  async buildFullUrl(path: string, params: Params = {}, query: Record<string, string> = {}): Promise<string> {
    const extra = WebUtil.getJsonString(params);
    const url = await buildAddress(path.replace(/\/$/, ''), extra ? { ...query, gd_ext_json: extra } : query);
    Alog.info('VocabularyTest', `url = ${UriUtil.withoutQuery(url)}`);
    return url;
  },

  appendQueryParams(url: string, params: Params | undefined): string {
    if (!url || !params || !Object.keys(params).length) return url;
    if (!url.includes('?')) return `${url}?${toQueryText(params)}`;
    return `${url}${url.endsWith('?') ? '' : '&'}${toQueryText(params)}`;
  },

  getJsonString(map: Params): string | null {
    try {
      return Object.keys(map).length ? stringifyJson(map) : null;
    } catch {
      return null;
    }
  },

  /** The address of the web page that is shown for a link to an unknown page of the client. */
  notFoundAddress(schema: string): Promise<string> {
    return buildAddress('/c/schema_not_found', { schema });
  },

  async jumpToUserAgreement(context: BuildContext): Promise<void> {
    await openPage(context, '/m/service', '知岚背单词用户协议');
  },

  async jumpToUserPrivacy(context: BuildContext): Promise<void> {
    await openPage(context, '/m/private_v2', '知岚背单词隐私政策');
  },
};

/** Test hosts speak plain HTTP. */
function schemeOf(host: string): string {
  return host === deployment.webHost ? 'https' : 'http';
}

async function buildAddress(path: string, query: Record<string, string> = {}): Promise<string> {
  const host = await WebUtil.getServerHost();
  const text = new URLSearchParams(query).toString();
  return `${schemeOf(host)}://${host}${path}${text && `?${text}`}`;
}

async function openPage(context: BuildContext, path: string, title: string): Promise<void> {
  await KivoRouter.navigatorPushBySchema(context, '//webview', { params: { url: await buildAddress(path), title } });
}
