import type { EventParameters } from '~/host/app-log';
import { EventLogUtil } from '~/host/event-log-util';
import type { SharedPage } from '~/kit/share/share-util';
import { isJsonMap, type JsonMap } from '~/toolkit/json';
import { readText } from './bridge-params';

/** What a web page wants the learner to share. */
export interface ShareInfo extends SharedPage {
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

/** The parameters for analytics events in a page's call. The page sends them as an object, or as its JSON text. */
export function readExtension({ gd_ext_json: extension }: JsonMap): JsonMap | null {
  if (isJsonMap(extension)) return extension;
  return typeof extension === 'string' ? EventLogUtil.createJsonObject(extension) : null;
}
