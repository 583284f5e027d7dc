import type { UserVocPackagePlan } from '~/data/messages';
import { AppLogUtil } from '~/host/app-log';
import { AdvancedImage } from '~/kit/advanced-image';
import { Picture } from '~/kit/picture';
import { KivoRouter } from '~/kit/router/kivo-router';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { StatefulWidget } from '~/toolkit/widget';
import { coverAddress, statusBadge } from './dictionary-widget';
import styles from './h-scroll-dictionary.module.css';

export interface HScrollDictionaryProps {
  plans: UserVocPackagePlan[];
  /** Which of the plans is shown on the page. */
  index: number;
  showAdd: boolean;
  changeVocCallback(index: number): void;
}

/** The learner's books side by side. */
export class HScrollDictionary extends StatefulWidget<HScrollDictionaryProps> {
  private _onItemClick(index: number) {
    if (index === this.props.index) return;
    this.props.changeVocCallback(index);
    AppLogUtil.onEventV3('change_plan', { content: 'change_books' });
  }

  private readonly _onAddClick = () => {
    AppLogUtil.onEventV3('change_plan', { content: 'add_books' });
    void KivoRouter.navigatorPushBySchema(this, '//voc_package', {
      params: { log_enter_from: 'book_plan', dictionary_first_enter: false },
    });
  };

  override build() {
    const { plans, index: shownIndex, showAdd } = this.props;
    return (
      <KivoSingleChildScrollView className={styles.strip ?? ''} scrollDirection="horizontal">
        {plans.map(({ vocPackage, status }, index) => {
          const badge = statusBadge(status);
          return (
            <KivoGestureDetector
              key={vocPackage?.packageId}
              className={styles.book}
              aria-label={vocPackage?.title}
              aria-current={index === shownIndex}
              onTap={() => this._onItemClick(index)}
            >
              <AdvancedImage
                url={coverAddress(vocPackage?.coverUrl ?? '')}
                width={84}
                height={112}
                fit="contain"
                colorDecoration="#fff"
                className={styles.cover}
              />
              {badge && <Picture name={badge} width={46} height={20} className={styles.badge} />}
              {index === shownIndex && (
                <Picture name="triangle_indicator" width={16} height={12} className={styles.indicator} />
              )}
            </KivoGestureDetector>
          );
        })}
        {showAdd && (
          <KivoGestureDetector className={styles.add} onTap={this._onAddClick}>
            <Picture name="add_dictionary_bg" width={84} height={112} />
            <div>
              <Picture name="add_dictionary_ic" width={24} height={24} />
              添加词书
            </div>
          </KivoGestureDetector>
        )}
      </KivoSingleChildScrollView>
    );
  }
}
