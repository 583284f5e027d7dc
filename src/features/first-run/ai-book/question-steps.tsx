import { type ReactNode, useState } from 'react';
import type { SmartTag } from '~/data/messages';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { S } from '~/kit/texts';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollableButtonSelectionWidget } from './scrollable-button-selection-widget';
import styles from './steps.module.css';

const buttonSize = { width: 212, height: 48 };

interface IntroStepProps {
  onMake(): void;
  onChoose(): void;
}

export function IntroStep({ onMake, onChoose }: IntroStepProps) {
  return (
    <>
      <p className={styles.sentence}>
        “Hi，我是岚宝宝，来定制一本AI智能单词书吧，我会根据你的兴趣和英语水平推荐学习内容哦～”
      </p>
      <Picture name="ai_intro_magnifier_bg" className={styles.magnifier} />
      <div className={styles.make}>
        <KivoCornflowerButton {...buttonSize} text={S.dialogs.makeSmartBook} onPressed={onMake} />
      </div>
      <KivoGestureDetector className={styles.link} onTap={onChoose}>
        我要备考，选择固定单词书
      </KivoGestureDetector>
    </>
  );
}

interface InterestStepProps {
  /** The interests to choose from; undefined until they are loaded. */
  tags: readonly SmartTag[] | undefined;
  chosenTagIds: ReadonlySet<number>;
  onTap(tagId: number): void;
  onNext(): void;
  /** Shown in place of the interests until they are loaded. */
  children: ReactNode;
}

export function InterestStep({ tags, chosenTagIds, onTap, onNext, children }: InterestStepProps) {
  return (
    <>
      <p className={styles.sentence}>“对哪些英语场景感兴趣呢？”</p>
      {tags ? (
        <>
          <div className={styles.interests}>
            <ScrollableButtonSelectionWidget tags={tags} chosenTagIds={chosenTagIds} onTap={onTap} />
          </div>
          <KivoCornflowerButton {...buttonSize} text="下一步" onPressed={onNext} />
        </>
      ) : (
        children
      )}
    </>
  );
}

interface TestStepProps {
  /** How many words the learner knows, by the last vocabulary test or the level chosen since; 0 if that is unknown. */
  vocSize: number;
  onTest(): void;
  onUseLast(): void;
  onSkip(): void;
}

export function TestStep({ vocSize, onTest, onUseLast, onSkip }: TestStepProps) {
  return (
    <>
      <p className={styles.sentence}>“来测一下词汇量吧，我可以为你更精准推荐学习内容”</p>
      <div className={styles.invitation}>
        <Picture name="ai_welcome_voc_test_icon" width={85} height={97} />
        2分钟就可以快速定位自己的词汇量水平了哦~
      </div>
      <KivoCornflowerButton {...buttonSize} text="立即测试" onPressed={onTest} />
      <KivoGestureDetector className={styles.link} onTap={vocSize > 0 ? onUseLast : onSkip}>
        {vocSize > 0 ? `用上次测试结果（词汇量 ${vocSize}）` : '先不测了'}
      </KivoGestureDetector>
    </>
  );
}

const levels = [
  { title: '单词初学者', vocSize: 1000 },
  { title: '英语四级水平', vocSize: 4000 },
  { title: '英语六级水平', vocSize: 6000 },
  { title: '小词霸', vocSize: 10_000 },
];

interface LevelStepProps {
  /** Saves the chosen level. Until the promise resolves, no other level can be chosen. */
  onChoose(vocSize: number): Promise<void>;
  onTest(): void;
}

export function LevelStep({ onChoose, onTest }: LevelStepProps) {
  const [chosenSize, setChosen] = useState(0);
  const choose = async (vocSize: number) => {
    if (chosenSize) return;
    setChosen(vocSize);
    await onChoose(vocSize);
    setChosen(0);
  };
  return (
    <>
      <p className={styles.sentence}>“跳过测试了，大致选一下吧”</p>
      <div className={styles.levels}>
        {levels.map(({ title, vocSize }) => (
          <KivoGestureDetector
            key={title}
            className={vocSize === chosenSize ? styles.chosenLevel : styles.level}
            onTap={() => choose(vocSize)}
          >
            {title}
            <span>词汇量约{vocSize}</span>
          </KivoGestureDetector>
        ))}
      </div>
      <KivoGestureDetector className={styles.smallLink} onTap={onTest}>
        我要准确测量词汇量
      </KivoGestureDetector>
    </>
  );
}
