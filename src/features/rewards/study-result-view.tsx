import type { Share } from '~/data/messages';
import { Picture } from '~/kit/picture';
import { ShareType, ShareUtil } from '~/kit/share/share-util';
import { VectorAnimation } from '~/kit/vector-animation';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { fitLine } from '~/toolkit/text/fit';
import { StatefulWidget } from '~/toolkit/widget';
import { Confetti } from './confetti';
import type { DailyResult } from './daily-result';
import { LearnProgress } from './learn-progress';
import { type StepButton, StepButtons } from './step-buttons';
import styles from './study-result-view.module.css';

export interface StudyResultViewProps {
  result: DailyResult;
  steps: StepButton[];
}

const fitTitle = fitLine(16);

/**
 * The result of the day's study, if there are no coins to celebrate. The day's words fill the ring of their unit. For a
 * finished book, a cup then takes the place of the ring.
 */
export class StudyResultView extends StatefulWidget<StudyResultViewProps> {
  private _isRingDone = false;

  private readonly _onRingDone = () =>
    this.setState(() => {
      this._isRingDone = true;
    });

  override build() {
    const { result, steps } = this.props;
    const { packUnit, dailyVocCount, share } = result.response;
    const { isBookFinished } = result;
    const isCupShown = this._isRingDone && isBookFinished;
    return (
      <div className={styles.view}>
        <div className={styles.ring} style={{ opacity: isCupShown ? 0 : 1 }}>
          <LearnProgress
            radius={87}
            unitId={packUnit?.id ?? 0}
            toadyTotalLearnWord={dailyVocCount}
            currentUnitAlreadyLearnedWord={packUnit?.learnedCount ?? 0}
            currentUnitTotalWord={packUnit?.vocCount ?? 0}
            change={this._onRingDone}
          />
        </div>
        {isBookFinished && (
          <div className={styles.cup} style={{ opacity: isCupShown ? 1 : 0 }}>
            <VectorAnimation file="awardcup" animation="awardcup" width={202} height={262} isPaused={!isCupShown} />
          </div>
        )}
        <div className={styles.card}>
          <h1
            ref={fitTitle}
            className={isBookFinished ? styles.latin : undefined}
            style={{ fontSize: result.titleSize }}
          >
            {result.title}
          </h1>
          <h2>{result.subtitle}</h2>
          <ClockInAhead ahead={result.clockInAhead} />
          <StepButtons steps={steps} colour="orange" />
          <ShareRow share={share} />
        </div>
        {this._isRingDone && !isBookFinished && (
          <div className={styles.page}>
            <Confetti isFalling isFromRing />
          </div>
        )}
      </div>
    );
  }
}

function ClockInAhead({ ahead }: { ahead: DailyResult['clockInAhead'] }) {
  const isGift = ahead?.award === 'gift';
  return (
    <p className={styles.ahead}>
      {ahead && (
        <>
          再学{ahead.minutes}分钟可打卡获得{isGift && '神秘礼盒'}
          <Picture name={isGift ? 'gift' : 'gold_coin'} width={20} height={20} />
          {!isGift && `+${ahead.coins}`}
        </>
      )}
    </p>
  );
}

function ShareRow({ share }: { share: Share | undefined }) {
  const shareTo = (shareType: ShareType) => {
    if (share) void ShareUtil.doShare({ ...share, shareType, logParams: { content_type: 'daily_mission' } });
  };
  return (
    <div className={styles.share}>
      <KivoGestureDetector onTap={() => shareTo(ShareType.WX_FRIEND)}>
        <Picture name="wx_friend_cr" width={44} height={44} />
        微信好友
      </KivoGestureDetector>
      <KivoGestureDetector onTap={() => shareTo(ShareType.WX_MOMENTS)}>
        <Picture name="wx_moment_cr" width={44} height={44} />
        朋友圈
      </KivoGestureDetector>
    </div>
  );
}
