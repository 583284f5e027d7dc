import { Position, SortType } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { StatefulWidget } from '~/toolkit/widget';
import { ENTRY_FROM_MINE } from '../session/review-entry';
import { studyWords } from '../session/study-words';
import { VocabularyListPageType } from './vocabulary-list-defines';
import { VocabularyListDetail } from './vocabulary-list-detail';
import { WordListFrame } from './word-list-frame';

const logName = 'new_words_book_page';

declare module '~/kit/router/routes' {
  interface Routes {
    '//vocabulary_book': NoParams;
  }
}

/** The new-words book on a page of its own. */
export class MineVocabularyBookPage extends StatefulWidget {
  override initState() {
    AppLogUtil.onEventV3('enter_page', { content: logName });
  }

  private readonly _gotoLearn = (isRelearn: boolean, { mainLearnLogEntryFrom = logName } = {}) => {
    const study = { bookOrUnit: '词书', logName, enterFrom: mainLearnLogEntryFrom, isRelearn } as const;
    void this.act(() => studyWords(this, study));
  };

  override build() {
    return (
      <WordListFrame
        title="生词本"
        onMeaningsToggled={(isShown) =>
          AppLogUtil.onEventV3('click_button', { button_type: isShown ? 'interpretation_on' : 'interpretation_off' })
        }
      >
        {(notifiers) => (
          <VocabularyListDetail
            {...notifiers}
            config={{
              type: VocabularyListPageType.new_words_book,
              sortType: SortType.TimeDesc,
              forgetType: Position.Nothing,
            }}
            supportSwipeToEdit
            reviewLogEntryFrom={ENTRY_FROM_MINE}
            newWordLogEntryFrom="homepage"
            isMineTab
            learnButtonCallback={this._gotoLearn}
          />
        )}
      </WordListFrame>
    );
  }
}
