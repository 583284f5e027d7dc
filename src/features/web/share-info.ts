import type { EventParameters } from '~/host/app-log';
import { EventLogUtil } from '~/host/event-log-util';
import type { SharedPage } from '~/kit/share/share-util';
import { isJsonMap, type JsonMap } from '~/toolkit/json';
import { readText } from './bridge-params';

/** What a web page gives to share. */
export interface ShareInfo extends SharedPage {
  /** Goes with the analytics event. */
  logParams: EventParameters;
}

export function readShareInfo(params: JsonMap): ShareInfo {
  return {
    title: readText(params, 'title') ?? '',
    description: readText(params, 'desc') ?? '',
    thumbUrl: readText(params, 'image') ?? '',
    pageUrl: readText(params, 'url') ?? '',
    logParams: readLogParams(params),
  };
}

function readLogParams(params: JsonMap): EventParameters {
  if (params.gd_ext_json === undefined) return { content_type: params.content_type ?? null };
  const extension = readExtension(params);
  return extension ? { content_type: extension.content_type ?? null, enter_from: extension.enter_from ?? null } : {};
}

/** What goes with the analytics events of a call, which comes as an object or as the text of one. */
export function readExtension({ gd_ext_json: extension }: JsonMap): JsonMap | null {
  if (isJsonMap(extension)) return extension;
  return typeof extension === 'string' ? EventLogUtil.createJsonObject(extension) : null;
}
