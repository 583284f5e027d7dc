/**
 * Splits an address into its parts. `URL` isn't used, since web views differ in how it splits the client's own
 * addresses.
 */
const addressPattern = /^(?:([a-z][a-z\d+.-]*):)?(?:\/\/([^/?#]*))?([^?#]*)(?:\?([^#]*))?(?:#.*)?$/i;

function splitUrl(url: string) {
  const [, scheme = '', host = '', path = '', query = ''] = addressPattern.exec(url) ?? [];
  return { scheme, host, path, query };
}

/** Decodes a part of a query. If one of its escapes is wrong, all of them stay as they are. */
function decodeQueryPart(text: string): string {
  const spaced = text.replaceAll('+', ' ');
  try {
    return decodeURIComponent(spaced);
  } catch {
    return spaced;
  }
}

export const UriUtil = {
  /** Adds the client's scheme to an address without one: "//login" and "login" both become "scheme://login". */
  completeUrl(scheme: string, url: string): string {
    if (splitUrl(url).scheme) return url;
    return url.startsWith('//') ? `${scheme}:${url}` : `${scheme}://${url}`;
  },

  /** The route name: "//", host and path, whatever the scheme. */
  getRealRouteUrl(url: string): string {
    const { host, path } = splitUrl(url);
    return `//${host}${path}`;
  },

  getRouteUrl(url: string): string | undefined {
    const { scheme, host, path } = splitUrl(url);
    return scheme ? `${scheme}://${host}${path}` : undefined;
  },

  /** An address as logs may have it: its query may hold private data. */
  withoutQuery(url: string): string {
    return url.replace(/[?#].*/s, '');
  },

  sliceUrlParams(url: string | undefined): Record<string, string> {
    const params: Record<string, string> = {};
    for (const piece of splitUrl(url ?? '').query.split('&')) {
      const [key = '', ...value] = piece.split('=');
      if (key) params[decodeQueryPart(key)] = decodeQueryPart(value.join('='));
    }
    return params;
  },

  /** Writes the address's parameters over the caller's, in the caller's own map. */
  mergeParams(params: RouteParams | undefined, urlParams: Record<string, string> | undefined): RouteParams {
    return Object.assign(params ?? {}, urlParams);
  },
};

export type RouteParams = Record<string, unknown>;
