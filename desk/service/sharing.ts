import type { ShareSchema } from '~/data/messages';
import { pageUrl, pictureUrl } from './addresses';
import type { Init } from './answers';

/** What a chat app shows of the service, with a few words for the occasion. */
export const shareCard = (title: string, description: string): Init<typeof ShareSchema> => ({
  title,
  description,
  thumbUrl: pictureUrl('share'),
  pageUrl: pageUrl('/m/invitation'),
});

/** The address of one of the client's own pages. */
export const clientPage = (route: string): string => `zqschema1638://${route}`;
