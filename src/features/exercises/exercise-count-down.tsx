import { Timer } from '~/toolkit/clock';
import { StatefulWidget } from '~/toolkit/widget';
import styles from './exercise-count-down.module.css';

/** Shows 3, 2 and 1 for a second each, and then calls `finishCountDown`. */
export class ExerciseCountDown extends StatefulWidget<{ finishCountDown(): void }> {
  private _number = 3;
  private readonly _timer = this.own(new Timer(1000, () => this._countDown()));

  override didMount() {
    this._timer.start();
  }

  private _countDown() {
    if (this._number === 1) {
      this.props.finishCountDown();
      return;
    }
    this.setState(() => {
      this._number--;
    });
    this._timer.start();
  }

  override build() {
    return (
      <div className={styles.countDown}>
        <strong key={this._number}>{this._number}</strong>
        <p>即将开始复习，请做好准备</p>
      </div>
    );
  }
}
