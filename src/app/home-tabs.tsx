import type { ReactNode } from 'react';
import { DialogInPageType } from '~/features/popups/dialog-in-page-type';
import { KivoCustomAppBar } from '~/kit/app-bar';
import type { HomeTab, HomeTabNotifier, PageRefreshNotifier } from '~/kit/router/home-tabs';
import { KivoScaffold } from '~/kit/scaffold';
import { S } from '~/kit/texts';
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
  build(setup: HomeTabSetup): ReactNode;
  /** Loads the code of a tab that the learner may well tap next. */
  prepare?(): unknown;
}

/** What most learners see first comes while the client starts. */
const learn = import('~/features/learn/learn');
const discovery = () => import('~/features/discovery/discovery-page');

export const homeTabs: Record<HomeTab, HomeTabDescription> & HomeTabDescription[] = [
  {
    name: 'learn',
    eventName: 'study',
    pageType: DialogInPageType.tabLearn,
    build: ({ homeTabNotifier }) => (
      <LoadedTab
        load={async () => {
          const { Learn } = await learn;
          return <Learn homeTabNotifier={homeTabNotifier} />;
        }}
      />
    ),
  },
  {
    name: 'discovery',
    eventName: 'discovery',
    pageType: DialogInPageType.tabDiscovery,
    build: (setup) => (
      <LoadedTab
        load={async () => {
          const { DiscoveryPageWidget } = await discovery();
          return <DiscoveryPageWidget {...setup} />;
        }}
      />
    ),
    prepare: discovery,
  },
  {
    name: 'scholarship',
    eventName: 'scholarship',
    pageType: DialogInPageType.tabScholarShip,
    build: () => <TitleOnly title={S.home.scholarship} />,
  },
  {
    name: 'mine',
    eventName: 'homepage',
    pageType: DialogInPageType.tabMine,
    build: () => <TitleOnly title={S.home.mine} />,
  },
];

/** A tab that holds nothing yet. */
function TitleOnly({ title }: { title: string }) {
  return <KivoScaffold appBar={<KivoCustomAppBar titleText={title} leftAction={<span />} />} />;
}
