import { isJsonMap, type JsonMap, parseJson } from '~/toolkit/json';

/** Reads the analytics parameters that travel inside addresses. */
export const EventLogUtil = {
  /** The decoded value of a query parameter; empty when the address has none of that name. */
  getParameterFromSchema(url: string | null | undefined, name: string): string {
    const query = /^[^?#]*\?([^#]*)/.exec(url ?? '')?.[1] ?? '';
    return new URLSearchParams(query).get(name) ?? '';
  },

  getGdExtJsonFromSchema(url: string | null | undefined): string {
    return EventLogUtil.getParameterFromSchema(url, 'gd_ext_json');
  },

  /** The object that a JSON text holds; null for any other text. */
  createJsonObject(text: string | null | undefined): JsonMap | null {
    try {
      const value = parseJson(text ?? '');
      return isJsonMap(value) ? value : null;
    } catch {
      return null;
    }
  },
};
