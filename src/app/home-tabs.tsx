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
  /** By which addresses and pages ask for it. */
  name: string;
  /** By which the analytics know it. */
  eventName: string;
  /** By which pop-ups know it. */
  pageType: DialogInPageType;
  /** Loads its code: once the home page rests, or while the finger is still on its button. */
  prepare?(): unknown;
  /** It is built, out of sight, while the finger is still on its button: it has to ask twice before it can show anything. */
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
    // It is there from the start. The pages behind its buttons take the longest to open.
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
    // With its page come the messages in which it asks for clips.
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
