import { create } from '@bufbuild/protobuf';
import { useRef, useState } from 'react';
import { SmartTagSchema, UserVocPackagePlanSchema } from '~/data/messages';
import { AIWelcomeIntroPage } from '~/features/first-run/ai-book/ai-welcome-intro-page';
import { AIWelcomeIntroPageType } from '~/features/first-run/ai-book/ai-welcome-intro-page-type';
import { BlinkStage } from '~/features/first-run/ai-book/animation-layer-controller';
import { BlinkAnim } from '~/features/first-run/ai-book/blink-anim';
import { ScrollableButtonSelectionWidget } from '~/features/first-run/ai-book/scrollable-button-selection-widget';
import { WelcomePage } from '~/features/first-run/welcome-page';
import { LandingStage, LandingStageData } from '~/features/welcome/landing-stage-data';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { Exhibit, Gallery } from './exhibit';
import { opener } from './opener';

const plan = create(UserVocPackagePlanSchema, {
  vocPackage: { packageId: 3, title: '初中核心词', vocCount: 266 },
  planCount: 20,
  remindTime: '20:00',
});

const welcome = (name: string, stage: LandingStage) =>
  opener(name, (context) =>
    KivoRouter.navigatorPushByWidget(
      context,
      <WelcomePage landingData={new LandingStageData(true, stage, stage === LandingStage.bookChosen ? plan : null)} />,
    ),
  );

const aiBook = (name: string, pageType: AIWelcomeIntroPageType) =>
  opener(name, (context) => KivoRouter.navigatorPushByWidget(context, <AIWelcomeIntroPage pageType={pageType} />));

function Mascot() {
  const mascot = useRef<BlinkAnim>(null);
  return (
    <>
      <BlinkAnim ref={mascot} />
      <div style={{ display: 'flex', gap: 8, padding: 8 }}>
        {(['eye', 'heart', 'star'] as const).map((stage) => (
          <KivoCornflowerButton
            key={stage}
            text={stage}
            height={36}
            onPressed={() => mascot.current?.changeState(BlinkStage[stage])}
          />
        ))}
      </div>
    </>
  );
}

function Chips({ count }: { count: number }) {
  const [chosen, setChosen] = useState<ReadonlySet<number>>(new Set([1]));
  const tags = Array.from({ length: count }, (_, tagId) => create(SmartTagSchema, { tagId, tagText: `兴趣${tagId}` }));
  return (
    <ScrollableButtonSelectionWidget
      tags={tags}
      chosenTagIds={chosen}
      onTap={(id) => setChosen(new Set([...chosen, id].filter((each) => each !== id || !chosen.has(id))))}
    />
  );
}

const chips = (count: number): Exhibit => ({ name: `${count} interests`, show: () => <Chips count={count} /> });

export default {
  title: 'First run',
  exhibits: [
    welcome('Welcome', LandingStage.beginning),
    welcome('Welcome, after the vocabulary test', LandingStage.vocabularyTested),
    welcome('Welcome, with a book chosen', LandingStage.bookChosen),
    aiBook('Word book made to measure: introduction', AIWelcomeIntroPageType.introPage),
    aiBook('Word book made to measure: interests', AIWelcomeIntroPageType.interestPage),
    aiBook('Word book made to measure: level', AIWelcomeIntroPageType.vocLevelChoosePage),
    aiBook('Word book made to measure: plan', AIWelcomeIntroPageType.beginStudyPage),
    { name: 'Mascot', show: () => <Mascot /> },
    chips(7),
    chips(13),
  ],
} satisfies Gallery;
