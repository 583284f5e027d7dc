import { BackButtonStyle, KivoCustomAppBar } from '~/kit/app-bar';
import { VectorAnimation } from '~/kit/vector-animation';
import styles from './review-completed-without-wrong.module.css';
import { ReviewSummary } from './review-summary';

/** The end of a review in which every answer was right. */
export class ReviewCompletedWithoutWrong extends ReviewSummary {
  override initState() {
    this.logShow('1', 'no_show');
  }

  protected override buildContent() {
    const { title, hasMore, tips } = this.props.result;
    return (
      <div className={styles.content}>
        <KivoCustomAppBar backButtonStyle={BackButtonStyle.CLOSE_WHITE} onLeftActionTab={this.backToHomepage} />
        <div className={styles.result}>
          <VectorAnimation className={styles.cup} file="fuxi-cup" animation="fuxi-cup" />
          <div>
            <h1>{title}</h1>
            <h2>{this.getTipsText()}</h2>
            {hasMore && <p>{tips}</p>}
          </div>
        </div>
      </div>
    );
  }
}
