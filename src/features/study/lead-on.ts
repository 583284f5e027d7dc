import { AppLogUtil } from '~/host/app-log';
import { routeOf } from '~/toolkit/navigation/route-view';
import type { BuildContext } from '~/toolkit/widget';
import { InheritedVideoStudyWidget } from './inherited-video-study-widget';

/**
 * Goes on from a word, mostly to the next one. If the clip was opened from an answer sheet, closes the clip and the
 * sheet, and goes on with the questions.
 */
export function leadOn(context: BuildContext, position: string): void {
  const { pager } = InheritedVideoStudyWidget.of(context) as InheritedVideoStudyWidget;
  AppLogUtil.onEventV3('click_button', {
    content: pager.occasion.content,
    button_type: 'next',
    position,
    enter_from: pager.enterFrom,
  });
  if (pager.occasion.nextClosesPage) {
    routeOf(context)?.close();
    pager.continueLearn();
  } else {
    pager.nextPageNotifier.notifyListeners();
  }
}

export function replay(context: BuildContext): void {
  AppLogUtil.onEventV3('click_button', { button_type: 'replay' });
  InheritedVideoStudyWidget.of(context)?.replay();
}
