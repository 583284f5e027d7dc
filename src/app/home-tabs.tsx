import type { ReactNode } from 'react';
import { KivoCustomAppBar } from '~/kit/app-bar';
import type { HomeTab, HomeTabNotifier, PageRefreshNotifier } from '~/kit/router/home-tabs';
import { KivoScaffold } from '~/kit/scaffold';

export interface HomeTabSetup {
  homeTabNotifier: HomeTabNotifier;
  pageRefreshNotifier: PageRefreshNotifier;
}

interface HomeTabDescription {
  /** By which addresses and pages ask for it. */
  name: string;
  /** By which the analytics know it. */
  eventName: string;
  build(setup: HomeTabSetup): ReactNode;
}

export const homeTabs: Record<HomeTab, HomeTabDescription> & HomeTabDescription[] = [
  { name: 'learn', eventName: 'study', build: () => <TitleOnly title="学习" /> },
  { name: 'discovery', eventName: 'discovery', build: () => <TitleOnly title="发现" /> },
  { name: 'scholarship', eventName: 'scholarship', build: () => <TitleOnly title="奖学金" /> },
  { name: 'mine', eventName: 'homepage', build: () => <TitleOnly title="我的" /> },
];

/** A tab that holds nothing yet. */
function TitleOnly({ title }: { title: string }) {
  return <KivoScaffold appBar={<KivoCustomAppBar titleText={title} leftAction={<span />} />} />;
}
