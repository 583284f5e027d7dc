import type { RespOfNextStudyUnit } from '~/data/messages';
import { KivoRouter } from '~/kit/router/kivo-router';
import { ScreenUtil } from '~/kit/screen-util';
import { StatefulWidget } from '~/toolkit/widget';
import { exerciseRoute, studyCompletedRoute } from '../session/open-study-unit';
import { VocabularyTestConfig } from '../web/vocabulary-test-config';
import { DebugPage, Entries } from './debug-page';
import { unitOfChoices, unitOfEveryKind } from './sample-units';

/** Opens pages that testers would otherwise reach only after some work, such as the end of a study session. */
export class TestEntryList extends StatefulWidget {
  private _openCompletion(isNewUserLanding: boolean) {
    void KivoRouter.navigatorPushBySchema(this, studyCompletedRoute, { params: { isNewUserLanding } });
  }

  private _openPraise() {
    void KivoRouter.navigatorFadePushBySchema(this, '//first_complete_video', { params: { isNewUserLanding: false } });
  }

  private _openQuestions(route: '//exercise_main' | '//exercise_intro', response: RespOfNextStudyUnit) {
    const sessionParams = { isNewUserLanding: false, log_enter_from: '', bookTitle: '', bookId: 0 };
    void KivoRouter.navigatorPushBySchema(this, route, { params: { response, ...sessionParams } });
  }

  private async _showVocabularyResult() {
    const params = await VocabularyTestConfig.getVocabularyTestResultParam({ enter_from: 'mine' }, { title: '' });
    void KivoRouter.navigatorFadePushBySchema(this, '//webview', { params });
  }

  private readonly _entries: [string, () => void][] = [
    ['2000奖学金练习完成页面', () => this._openCompletion(true)],
    ['新手练习完成页面', () => this._openPraise()],
    ['练习完成页面', () => this._openCompletion(false)],
    ['练习完成页面(大拇指)', () => this._openCompletion(false)],
    ['pop to home', () => KivoRouter.navigatorBackToHome(this)],
    ['练习题', () => this._openQuestions(exerciseRoute, unitOfEveryKind())],
    ['设置横屏', () => ScreenUtil.setLandscapeOrientation()],
    ['设置竖屏', () => ScreenUtil.setPortraitOrientation()],
    ['练习题1', () => this._openQuestions(exerciseRoute, unitOfChoices())],
    ['倒计时练习题', () => this._openQuestions('//exercise_intro', unitOfEveryKind())],
    ['练习题动画', () => this._openQuestions('//exercise_intro', unitOfEveryKind())],
    ['词汇量测试结果页', () => void this._showVocabularyResult()],
    ['我的队伍页', () => void KivoRouter.navigatorFadePushBySchema(this, '//my_team')],
  ];

  override build() {
    return (
      <DebugPage title="测试Entry">
        <Entries entries={this._entries} />
      </DebugPage>
    );
  }
}
