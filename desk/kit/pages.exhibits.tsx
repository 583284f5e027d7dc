import type { Gallery } from './exhibit';
import { opener } from './opener';
import { ActionPage, ListPage, openPage, RequestPage, SamplePage } from './sample-pages';

export default {
  title: 'Pages',
  exhibits: [
    opener('Page', (context) => openPage(context, <SamplePage />), 'It learns when something covers it.'),
    opener(
      'Page with a request',
      (context) => openPage(context, <RequestPage />),
      'Only the latest request counts, and none after the page is left.',
    ),
    opener('List, loads more', (context) => openPage(context, <ListPage />)),
    opener('List, refreshes and loads more', (context) => openPage(context, <ListPage supportRefresh />)),
    opener('Short list', (context) => openPage(context, <ListPage supportRefresh rows={3} />)),
    opener('List, loads what comes before', (context) => openPage(context, <ListPage supportLoadPrevious />)),
    opener(
      'Page with actions',
      (context) => openPage(context, <ActionPage />),
      'Its requests go out one at a time, and only over a network.',
    ),
  ],
} satisfies Gallery;
