import type { ReactNode } from 'react';
import { operations } from '~/data/operations';
import { Learn } from '~/features/learn/learn';
import { DialogInPageType } from '~/features/popups/dialog-in-page-type';
import type { HomeTab, HomeTabNotifier, PageRefreshNotifier } from '~/kit/router/home-tabs';
import { KivoRouter } from '~/kit/router/kivo-router';
import { LazyCode } from '~/toolkit/lazy-code';
import { LoadedTab } from './loaded-tab';

export interface HomeTabSetup {
  homeTabNotifier: HomeTabNotifier;
  pageRefreshNotifier: PageRefreshNotifier;
}

interface HomeTabDescription {
  /** The name by which `KivoRouter` opens a fresh home page with this tab. */
  name: string;
  /** The tab's name in the analytics. */
  eventName: string;
  /** What the pop-ups are told when the tab is in sight. */
  pageType: DialogInPageType;
  /** Loads code for the tab ahead: soon after the home page has opened, or while a finger is still on the button. */
  prepare?(): unknown;
  /**
   * Whether the tab is built, out of sight, while the finger is still on its button. This is for a tab that needs two
   * requests, one after the other, before it can show a clip.
   */
  isBuiltAhead?: boolean;
  build(setup: HomeTabSetup): ReactNode;
}

const discovery = new LazyCode(() => import('~/features/discovery/discovery-page'));
const scholarship = new LazyCode(() => import('~/features/coins/my-coin-page'));
const mine = new LazyCode(() => import('~/features/mine/mine-page'));

export const homeTabs: Record<HomeTab, HomeTabDescription> & HomeTabDescription[] = [
  {
    name: 'learn',
    eventName: 'study',
    pageType: DialogInPageType.tabLearn,
    // The tab's own code is loaded from the start. These are pages that its buttons open.
    prepare: () => {
      KivoRouter.prepare('//attendance');
      KivoRouter.prepare('//vocabulary_list');
    },
    build: ({ homeTabNotifier }) => <Learn homeTabNotifier={homeTabNotifier} />,
  },
  {
    name: 'discovery',
    eventName: 'discovery',
    pageType: DialogInPageType.tabDiscovery,
    isBuiltAhead: true,
    build: (setup) => (
      <LoadedTab code={discovery} builder={({ DiscoveryPageWidget }) => <DiscoveryPageWidget {...setup} />} />
    ),
    // Also loads the messages with which the page asks for clips.
    prepare: () => Promise.all([discovery.load(), operations.feedList.load()]),
  },
  {
    name: 'scholarship',
    eventName: 'scholarship',
    pageType: DialogInPageType.tabScholarShip,
    prepare: () => scholarship.load(),
    build: ({ homeTabNotifier }) => (
      <LoadedTab code={scholarship} builder={({ MyCoinPage }) => <MyCoinPage homeTabNotifier={homeTabNotifier} />} />
    ),
  },
  {
    name: 'mine',
    eventName: 'homepage',
    pageType: DialogInPageType.tabMine,
    prepare: () => mine.load(),
    build: ({ homeTabNotifier }) => (
      <LoadedTab code={mine} builder={({ MinePage }) => <MinePage homeTabNotifier={homeTabNotifier} />} />
    ),
  },
];
