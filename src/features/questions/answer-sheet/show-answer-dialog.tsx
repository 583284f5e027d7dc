import { Direction, kivoShowModalBottomSheet } from '~/kit/dialogs/bottom-sheet';
import { KivoAnimatedBottomContainer, KivoAnimatedRightContainer } from '~/kit/motion/animated-containers';
import { ScreenUtil } from '~/kit/screen-util';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import type { BuildContext } from '~/toolkit/widget';
import { isLandscape } from '~/toolkit/window';
import type { Question, Verdict } from '../question';
import { AnswerDialog } from './answer-dialog';

const keepOpen = () => {};

/**
 * Opens the answer sheet of a question, from below or, in landscape, from the right. Waits until the sheet closes.
 * There is no verdict if the learner opens the sheet of a finished question.
 */
export async function showAnswerDialog(context: BuildContext, question: Question, verdict?: Verdict): Promise<void> {
  const dialog = (
    <KivoGestureDetector excludeFromSemantics onTap={keepOpen}>
      <AnswerDialog question={question} verdict={verdict} />
    </KivoGestureDetector>
  );
  if (!isLandscape()) {
    const builder = () => <KivoAnimatedBottomContainer childHeight={253}>{dialog}</KivoAnimatedBottomContainer>;
    await kivoShowModalBottomSheet(context, { builder });
    return;
  }
  ScreenUtil.hideStatusBar();
  const builder = () => <KivoAnimatedRightContainer childWidth={320}>{dialog}</KivoAnimatedRightContainer>;
  await kivoShowModalBottomSheet(context, {
    builder,
    direction: Direction.right,
    enableDrag: false,
  });
  ScreenUtil.showStatusBar();
}
