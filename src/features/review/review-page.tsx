import type { ExerciseBlock, RespOfGetReviewPage } from '~/data/messages';
import { service } from '~/data/service';
import { serviceChanges } from '~/data/service-changes';
import { AppLogUtil } from '~/host/app-log';
import { BackButtonStyle, KivoCustomAppBar } from '~/kit/app-bar';
import { WholeWords } from '~/kit/display/whole-words';
import { LoadingBar } from '~/kit/loading/loading-bar';
import { LoadingErrorDefault } from '~/kit/loading/loading-error-default';
import { LifecycleState } from '~/kit/pages/lifecycle-state';
import { Loader } from '~/kit/pages/load';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import type { PageBundle } from '~/kit/router/routes';
import { KivoScaffold } from '~/kit/scaffold';
import { ToastUtil } from '~/kit/toasts/toast-util';
import { TopCover } from '~/kit/top-cover';
import { clamp } from '~/toolkit/animation/curves';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { routeOf } from '~/toolkit/navigation/route-view';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { byKind, ExerciseType } from '../session/exercise-type';
import styles from './review-page.module.css';

const logName = 'strengthen_review';
const title = '强化复习';

const kinds = byKind({
  choose: { picture: 'ic_review_choose', logName: 'word_meaning_select' },
  sentence2Vocabulary: { picture: 'ic_review_choose1', logName: 'word4space' },
  completeSentence: { picture: 'ic_review_complete_sentence', logName: 'word4sentence' },
  assembleSpell: { picture: 'ic_review_assemble_spell', logName: 'spell_partially' },
  completeSpell: { picture: 'ic_review_complete_spell', logName: 'spell_fully' },
  gridSpell: { picture: 'ic_review_grid', logName: 'words_sudoku' },
  matchVocabulary: { picture: 'ic_review_match', logName: 'words_drops' },
});
/** For a review with several kinds of questions. */
const mixed = { picture: 'ic_review_choose', logName: 'smart_review' };

declare module '~/kit/router/routes' {
  interface Routes {
    '//choose_review': { log_enter_from?: string };
  }
}

/** Lets the learner choose how to review: with all kinds of questions, or only with some. */
export class ReviewPage extends LifecycleState<{ bundle: PageBundle<'//choose_review'> }> {
  private readonly _scrollController = this.own(new ScrollController());
  private readonly _loader = this.own(
    new Loader(() => service.GetReviewPage({}), this, [serviceChanges.books, serviceChanges.words]),
  );
  private _isReviewOpen = false;

  private get _reviewPage(): RespOfGetReviewPage | null {
    return this._loader.data;
  }

  override initState() {
    super.initState();
    void this._loader.load();
    const enter_from = this.props.bundle.getString('log_enter_from');
    AppLogUtil.onEventV3('enter_page', { content: logName, enter_from });
  }

  private readonly _toReview = async (exerciseType: bigint) => {
    if (this._isReviewOpen) return;
    const reviewVocs = this._reviewPage?.reviewVocs ?? 0;
    if (reviewVocs <= 0) {
      ToastUtil.showShortToast('复习列表空空如也，先去学习吧！');
      return;
    }
    AppLogUtil.onEventV3('click_button', {
      content: logName,
      button_type: 'click_exercise_type',
      excercise_type: (kinds.get(exerciseType) ?? mixed).logName,
    });
    const ownRoute = routeOf(this);
    this._isReviewOpen = true;
    try {
      const isToStay = await KivoRouter.navigatorPushBySchema(this, '//exercise_review', {
        params: {
          exercise_review_size: reviewVocs,
          exercise_review_type: String(exerciseType),
          log_enter_from: logName,
        },
      });
      // Closes this very page, not the top one, which may be the review's result by now.
      if (isToStay !== true) ownRoute?.close();
    } finally {
      this._isReviewOpen = false;
    }
  };

  override build() {
    this.follow(this._loader);
    const appBar = !this._reviewPage && <KivoCustomAppBar titleText={title} />;
    return <KivoScaffold backgroundColor="var(--page)" appBar={appBar} body={this._buildBody()} />;
  }

  private _buildBody() {
    if (this._reviewPage) {
      return (
        <>
          <KivoSingleChildScrollView controller={this._scrollController} physics={new ClampingScrollPhysics()}>
            {this._buildTitleCell(this._reviewPage.reviewVocs)}
            {this._buildAICell()}
            {groupByLabel(this._reviewPage.exerciseBlocks).map(([label, blocks]) => (
              <TopicQuestion key={label} title={label} blocks={blocks} onChosen={this._toReview} />
            ))}
          </KivoSingleChildScrollView>
          <TopCover
            controller={this._scrollController}
            opacityAt={computeOpacity}
            whiteThreshold={computeOpacity(80)}
            builder={buildCover}
          />
        </>
      );
    }
    const { failure } = this._loader;
    return failure ? (
      <LoadingErrorDefault {...failure} retryCallback={() => void this._loader.retry()} />
    ) : (
      <LoadingBar initialShow />
    );
  }

  private _buildTitleCell(reviewVocs: number) {
    return (
      <header className={styles.header}>
        <Picture className={styles.hills} name="ic_review_title_bg1" width={217} height={170} />
        <Picture className={styles.sun} name="ic_review_title_bg2" width={107} height={49} />
        <Picture className={styles.illustration} name="ic_review_bg_icon1" width={141} height={81} />
        <KivoCustomAppBar backButtonStyle={BackButtonStyle.ARROW_WHITE} />
        <h1>{title}</h1>
        <p>当前词书待复习{reviewVocs}词</p>
        <h2>推荐</h2>
      </header>
    );
  }

  private _buildAICell() {
    return (
      <KivoGestureDetector
        className={styles.smart}
        onTap={() => void this._toReview(ExerciseType.getExerciseTypeCapable())}
      >
        <h3>智能复习</h3>
        <p>根据单词掌握度智能匹配题型</p>
        <Picture name="ic_review_bg_ai" width={88} height={68} />
      </KivoGestureDetector>
    );
  }
}

const computeOpacity = (offset: number) => clamp((offset - 30) / 120, 0, 1);

const buildCover = (opacity: number) => (
  <div style={{ opacity, visibility: opacity ? 'visible' : 'hidden' }}>
    <KivoCustomAppBar title={<span className={styles.coverTitle}>{title}</span>} />
  </div>
);

/** Groups the kinds of questions by their labels, in the order in which the labels first occur. */
function groupByLabel(blocks: ExerciseBlock[]): [string, ExerciseBlock[]][] {
  const labels = [...new Set(blocks.map(({ labelName }) => labelName))];
  return labels.map((label) => [label, blocks.filter(({ labelName }) => labelName === label)]);
}

interface TopicQuestionProps {
  title: string;
  blocks: ExerciseBlock[];
  onChosen(exerciseType: bigint): void;
}

function TopicQuestion({ title, blocks, onChosen }: TopicQuestionProps) {
  return (
    <section className={styles.topic}>
      <h2>{title}</h2>
      <div className={styles.kinds}>
        {blocks.map((block) => (
          <QuestionCell key={String(block.exerciseType)} question={block} onChosen={onChosen} />
        ))}
      </div>
    </section>
  );
}

function QuestionCell({ question, onChosen }: { question: ExerciseBlock } & Pick<TopicQuestionProps, 'onChosen'>) {
  const { blockName, exerciseType } = question;
  return (
    <KivoGestureDetector className={styles.kind} onTap={() => onChosen(exerciseType)}>
      <WholeWords text={blockName} />
      <Picture name={(kinds.get(exerciseType) ?? mixed).picture} width={42} height={42} />
    </KivoGestureDetector>
  );
}
