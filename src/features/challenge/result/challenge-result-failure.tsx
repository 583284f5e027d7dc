import type { Exercise, RespOfReportGameResult, SecureGame } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Picture } from '~/kit/picture';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { fittingFontSize } from '~/toolkit/text/measure';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { AddVocabulary } from '../../new-words/add-vocabulary';
import { type AskedWord, ExerciseDataWrapper } from '../../questions/exercise-data-wrapper';
import { HornPlay } from '../../sound/horn-play';
import styles from './challenge-result-failure.module.css';
import { Opponents, ResultCard, Streak } from './result-card';
import { startAgain } from './start-again';

export interface ChallengeResultFailureProps {
  bossId: number;
  bossRound: number;
  respOfReportGameResult: RespOfReportGameResult;
  /** The question at which the round was lost. */
  failedExercise: Exercise | undefined;
  startAgainCallback(game: SecureGame): void;
  backToMainCallback(): void;
}

const physics = new ClampingScrollPhysics();

/** The card of a lost round: the words to practise and, with a free chance or enough coins, a button to try again. */
export class ChallengeResultFailure extends StatefulWidget<ChallengeResultFailureProps> {
  private readonly _retry = () =>
    this.act(async () => {
      const { bossId, startAgainCallback } = this.props;
      logButton('try_agian');
      await startAgain(this, bossId, startAgainCallback);
    });

  private _leave(button: string) {
    this.props.backToMainCallback();
    logButton(button);
  }

  override build() {
    const { bossId, bossRound, failedExercise, respOfReportGameResult } = this.props;
    const { dailyWinCount, dailyWinAward } = respOfReportGameResult;
    const message = dailyWinCount ? (
      <Streak rounds={dailyWinCount} coins={dailyWinAward}>
        再接再厉
      </Streak>
    ) : (
      '出师不利，再来一次吧～'
    );
    const words = ExerciseDataWrapper.ofAll(failedExercise ? [failedExercise] : []).flatMap(
      (question) => question.words,
    );
    const className = words.length > 1 ? styles.long : styles.short;
    return (
      <ResultCard outcome="failure" bossRound={bossRound} message={message} className={className}>
        <Opponents bossId={bossId} badge="lose" />
        <h3 className={styles.caption}>以下单词建议加强练习</h3>
        <KivoSingleChildScrollView physics={physics} className={styles.words} fade={32}>
          {words.map((asked) => (
            <Word key={String(asked.word.vocId)} {...asked} />
          ))}
        </KivoSingleChildScrollView>
        {this._buildBottomButtons()}
      </ResultCard>
    );
  }

  private _buildBottomButtons() {
    const { failInfo, totalCoins } = this.props.respOfReportGameResult;
    const { remainChance = 0, bossPrice = 0 } = failInfo ?? {};
    const hasFreeChance = remainChance > 0;
    if (!hasFreeChance && totalCoins < bossPrice) {
      return <KivoCornflowerButton text="返回大厅" onPressed={() => this._leave('return_hall')} />;
    }
    const price = hasFreeChance ? (
      '免费'
    ) : (
      <>
        -{bossPrice}
        <Picture name="gold_coin" width={14} height={14} />
      </>
    );
    return (
      <div className={styles.buttons}>
        <KivoCornflowerButton
          text="挑战其他人"
          backgroundColor="#f1eeff"
          textColor="var(--accent)"
          onPressed={() => this._leave('challenge_other_people')}
        />
        <div className={styles.retry}>
          <KivoCornflowerButton
            text={
              <>
                <span>再战一次</span>
                <span className={styles.price}>{price}</span>
              </>
            }
            onPressed={this._retry}
          />
        </div>
      </div>
    );
  }
}

const logButton = (button: string) =>
  AppLogUtil.onEventV3('click_button', { content: 'challenge_fail', button_type: button });

/** Pixels beside a word: the margins of the page and of the card, and the two buttons. */
const widthBeside = 160;

function Word({ word, inUnknownList }: AskedWord) {
  const { vocabulary, vocId, explains, pronounces } = word;
  const [sound] = pronounces;
  const fontSize = fittingFontSize(vocabulary, windowMetrics.value.width - widthBeside, 12, {
    fontSize: 22,
    fontWeight: 600,
  });
  return (
    <article className={styles.word}>
      <div className={styles.line}>
        <h4 className={styles.vocabulary} style={{ fontSize }}>
          {vocabulary}
        </h4>
        <AddVocabulary vocId={vocId} inUnknownList={inUnknownList} />
        {sound && (
          <HornPlay
            audioId={sound.audioId}
            voc={vocabulary}
            horn1="horn_dark_1"
            horn2="horn_dark_2"
            horn3="horn_dark_3"
            logParams={{}}
          />
        )}
      </div>
      {sound?.phonetic && <p className={styles.phonetic}>/{sound.phonetic}/</p>}
      <p className={styles.meaning}>{explains.join('\n')}</p>
    </article>
  );
}
