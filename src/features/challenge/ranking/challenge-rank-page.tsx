import type { Boss } from '~/data/messages';
import { KivoAppBarBackButton, KivoCustomAppBar } from '~/kit/app-bar';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { StatusIcons } from '~/kit/status-icons';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { ScrollController } from '~/toolkit/scrolling/controller';
import { PageController } from '~/toolkit/scrolling/page-controller';
import { KivoSpecialPageView } from '~/toolkit/scrolling/page-view';
import { ClampingScrollPhysics } from '~/toolkit/scrolling/physics';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import { windowMetrics } from '~/toolkit/window';
import { bossPortrait } from '../bosses';
import styles from './challenge-rank-page.module.css';
import { ChallengeRankSinglePage } from './challenge-rank-single-page';

export interface ChallengeRankPageProps {
  bossList: readonly Boss[];
  currentBossId: number;
}

const physics = new ClampingScrollPhysics();
const margin = 20;
const cardWidth = 90;
const cardGap = 16;

/** Pixels from the start of the row to the end of a card and of the gap after it. */
const cardEndOf = (index: number) => margin + (index + 1) * (cardWidth + cardGap);

/** The game's ranking: a row of opponents, and for each the learners who have won the most coins against them. */
export class ChallengeRankPage extends StatefulWidget<ChallengeRankPageProps> {
  private _selectedIndex = Math.max(
    0,
    this.props.bossList.findIndex(({ bossId }) => bossId === this.props.currentBossId),
  );
  private readonly _pages = this.own(new PageController(this._selectedIndex));
  private readonly _cardsScrollController = this.own(
    new ScrollController(Math.max(0, cardEndOf(this._selectedIndex) - windowMetrics.value.width)),
  );

  private readonly _selectBoss = (index: number) => {
    if (index === this._selectedIndex) return;
    this.setState(() => {
      this._selectedIndex = index;
    });
    this._scrollSelectedBossToVisible();
  };

  private _scrollSelectedBossToVisible() {
    const end = cardEndOf(this._selectedIndex);
    const start = end - cardWidth - 2 * cardGap;
    const { width } = windowMetrics.value;
    if (start < this._cardsScrollController.offset) this._cardsScrollController.jumpTo(start);
    else if (end > this._cardsScrollController.offset + width) this._cardsScrollController.jumpTo(end - width);
  }

  private readonly _buildAvatarCard = ({ bossId, bossName }: Boss, index: number) => (
    <KivoGestureDetector
      key={bossId}
      className={`${styles.boss} ${index === this._selectedIndex ? styles.selected : ''}`}
      aria-pressed={index === this._selectedIndex}
      onTap={() => {
        this._selectBoss(index);
        this._pages.jumpToPage(index);
      }}
    >
      <Picture name={bossPortrait(bossId)} width={64} height={64} fit="cover" className={styles.portrait} />
      <span className={styles.name}>{bossName}</span>
      {index === this._selectedIndex && (
        <Picture name="challenge_rank_triangle" width={20} height={10} className={styles.pointer} />
      )}
    </KivoGestureDetector>
  );

  private readonly _buildList = (index: number) => {
    const boss = this.props.bossList[index];
    return boss && <ChallengeRankSinglePage bossId={boss.bossId} />;
  };

  override build() {
    const { bossList } = this.props;
    return (
      <div className={styles.page}>
        <StatusIcons color="light" />
        <KivoScaffold
          backgroundColor="transparent"
          appBar={
            <KivoCustomAppBar
              title={<h1 className={styles.title}>挑战排行榜</h1>}
              leftAction={<KivoAppBarBackButton.white />}
            />
          }
          body={
            <div className={styles.body}>
              <div className={styles.row}>
                <KivoSingleChildScrollView
                  scrollDirection="horizontal"
                  controller={this._cardsScrollController}
                  physics={physics}
                >
                  <div className={styles.bosses}>{bossList.map(this._buildAvatarCard)}</div>
                </KivoSingleChildScrollView>
              </div>
              <div className={styles.lists}>
                <KivoSpecialPageView
                  controller={this._pages}
                  physics={physics}
                  itemCount={bossList.length}
                  itemBuilder={this._buildList}
                  onPageChanged={this._selectBoss}
                  keepAlive
                />
              </div>
            </div>
          }
        />
      </div>
    );
  }
}
