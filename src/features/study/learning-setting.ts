import { type Pronunciation, pronunciationPrefer } from '~/data/study-flags';
import { ChangeNotifier } from '~/toolkit/notifier';
import { LearnSetting } from '../session/learn-setting';

/** How the learner wants to study, for the run that is open. */
export class LearningSetting extends ChangeNotifier {
  skipVideo = LearnSetting.isSkipVideo;
  pronunciationPrefer = pronunciationPrefer.value;

  changeSetting(skipVideo: boolean, pronunciation: Pronunciation): void {
    if (skipVideo === this.skipVideo && pronunciation === this.pronunciationPrefer) return;
    this.skipVideo = skipVideo;
    this.pronunciationPrefer = pronunciation;
    this.notifyListeners();
  }
}
