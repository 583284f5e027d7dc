import type { ReactNode } from 'react';
import { Refusal, type Reply } from '~/data/reply';
import { KivoDialog } from '~/kit/dialogs/kivo-dialog';
import { showDialog } from '~/kit/dialogs/show-dialog';
import { KivoBasePageState } from '~/kit/pages/base-page';
import { KivoListViewPageState } from '~/kit/pages/list-view-page';
import { load } from '~/kit/pages/load';
import { KivoRequestPageState } from '~/kit/pages/request-page';
import { delay } from '~/toolkit/clock';
import { Navigator } from '~/toolkit/navigation/navigator';
import { BackGestureCustomerPageRoute } from '~/toolkit/navigation/page-route';
import type { BuildContext } from '~/toolkit/widget';
import { Choices } from './choices';
import styles from './sample-pages.module.css';

export function openPage(context: BuildContext, page: ReactNode) {
  return Navigator.of(context)?.push(new BackGestureCustomerPageRoute({ builder: () => page }));
}

/** Content, and below it the controls that change it. */
function withFoot(content: ReactNode, foot: ReactNode) {
  return (
    <div className={styles.page}>
      <div className={styles.content}>{content}</div>
      <div className={styles.foot}>{foot}</div>
    </div>
  );
}

/** A page that adds a line to its text each time it is paused or resumed. */
export class SamplePage extends KivoBasePageState {
  private readonly _events: string[] = [];

  override get title() {
    return '页面';
  }

  private _note(event: string) {
    this.setState(() => {
      this._events.push(event);
    });
  }

  override onPause() {
    this._note('paused');
  }
  override onResume() {
    this._note('resumed');
  }

  private readonly _actions: Record<string, () => unknown> = {
    'Open a page': () => openPage(this, <SamplePage />),
    'Open a dialog': () => showDialog(this, { builder: () => <KivoDialog title="提示" positive="确定" /> }),
  };

  override buildContentWidget() {
    return withFoot(
      <p className={styles.text}>{this._events.join('\n') || 'Nothing has happened yet.'}</p>,
      <Choices names={Object.keys(this._actions)} onChoose={(name) => this._actions[name]?.()} />,
    );
  }
}

const answers: Record<string, (number: number) => Promise<string | null>> = {
  Content: async (number) => {
    await delay(800);
    return `Answer ${number}`;
  },
  'Late content': async (number) => {
    await delay(4000);
    return `Answer ${number}, late`;
  },
  Nothing: async () => null,
  'Text as error': async () => {
    await delay(800);
    throw '该词书已下架';
  },
  Exception: async () => {
    await delay(800);
    throw new Error('The answer makes no sense');
  },
};

/** A page that loads. The buttons at its foot choose the answer that it gets. */
export class RequestPage extends KivoRequestPageState<object, string> {
  private _nextAnswer = 'Content';
  private _requestCount = 0;

  override get title() {
    return '请求页';
  }

  override createRequestFuture() {
    return answers[this._nextAnswer]?.(++this._requestCount) ?? null;
  }

  override buildResponseWidget(answer: string) {
    return <p className={styles.text}>{answer}</p>;
  }

  override buildContentWidget() {
    const choose = (next: string) =>
      this.setState(() => {
        this._nextAnswer = next;
      });
    return withFoot(
      super.buildContentWidget(),
      <>
        <Choices names={Object.keys(answers)} chosen={this._nextAnswer} onChoose={choose} />
        <Choices
          names={['Load', 'Load quietly']}
          onChoose={(name) => this.refreshPage({ showLoading: name === 'Load' })}
        />
      </>,
    );
  }
}

interface ListPageProps {
  rows?: number;
  supportRefresh?: boolean;
  supportLoadPrevious?: boolean;
}

/** A list that loads ten more rows when it is pulled up at its end, unless another outcome is chosen at its foot. */
export class ListPage extends KivoListViewPageState<ListPageProps, true> {
  private _firstRow = 0;
  private _endRow = this.props.rows ?? 15;
  private _hasMore = true;
  private _nextOutcome = 'More rows';

  override get title() {
    return '列表页';
  }

  override get supportRefresh() {
    return this.props.supportRefresh ?? false;
  }
  override get supportLoadPrevious() {
    return (this.props.supportLoadPrevious ?? false) && this._firstRow > -30;
  }
  override get supportLoadMore() {
    return this._hasMore;
  }

  override async createRequestFuture() {
    await delay(800);
    return true as const;
  }

  override get itemCount() {
    return this._endRow - this._firstRow;
  }

  override buildListItem(index: number) {
    return <p className={styles.row}>第 {this._firstRow + index} 行</p>;
  }

  override async onListViewRefresh() {
    await this._load();
    this._endRow = this.props.rows ?? 15;
    this._hasMore = true;
    return true;
  }

  override async onListViewLoadPrevious() {
    await this._load();
    this._firstRow -= 10;
    return true;
  }

  override async onListViewLoadMore() {
    await this._load();
    if (this._nextOutcome === 'More rows') this._endRow += 10;
    this._hasMore = this._nextOutcome !== 'No more';
    return this._nextOutcome !== 'Nothing new';
  }

  private async _load() {
    await delay(800);
    if (this._nextOutcome === 'Failure') throw new Error('The list does not load');
  }

  override buildContentWidget() {
    const choose = (next: string) =>
      this.setState(() => {
        this._nextOutcome = next;
      });
    return withFoot(
      super.buildContentWidget(),
      <>
        <Choices
          names={['More rows', 'Nothing new', 'No more', 'Failure']}
          chosen={this._nextOutcome}
          onChoose={choose}
        />
        <Choices names={['Refresh from code']} onChoose={() => this.refreshListView()} />
      </>,
    );
  }
}

const networks = ['wifi', 'mobile', 'none', 'failing'] as const;
const responses: Record<string, () => Promise<Reply<string>>> = {
  Success: async () => '成功',
  'Error of the service': async () => new Refusal(5, '奖学金不足'),
  'No answer': async () => null,
};

/**
 * Shows what a page learns from a request that succeeds, is refused or gets no answer. The buttons at the bottom choose
 * the phone's network and the simulated answer.
 */
export class ActionPage extends KivoBasePageState {
  private _network: string = window.desk?.phone.settings.value.connectivity ?? 'wifi';
  private _result = '';

  override get title() {
    return '操作';
  }

  private _showResult(result: string) {
    this.setState(() => {
      this._result = result;
    });
  }

  private _send(name: string) {
    void this.act(async () => {
      this._showResult('…');
      await delay(1000);
      const { failure } = await load(responses[name]?.() ?? Promise.resolve(null));
      this._showResult(failure ? `${failure.errorType}\n${failure.message}` : '成功');
    });
  }

  private _setNetwork(connectivity: string) {
    window.desk?.set({ connectivity: connectivity as (typeof networks)[number] });
    this.setState(() => {
      this._network = connectivity;
    });
  }

  override buildContentWidget() {
    return withFoot(
      <p className={styles.text}>{this._result}</p>,
      <>
        <Choices names={networks} chosen={this._network} onChoose={(name) => this._setNetwork(name)} />
        <Choices names={Object.keys(responses)} onChoose={(name) => this._send(name)} />
      </>,
    );
  }
}
