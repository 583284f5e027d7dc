import type { ReactNode } from 'react';
import type { VideoUnit } from '~/data/messages';
import { answerOf } from '~/data/reply';
import { service } from '~/data/service';
import { StatefulWidget } from '~/toolkit/widget';

/**
 * A word for each special case: a line with the same word twice, an apostrophe, a focus sentence that plays only once,
 * and a long clip.
 */
const words = ['float', 'navigate', 'adventure', 'journey'];

/** Gets a few words with their clips from the service. */
export class SampleUnits extends StatefulWidget<{ children(units: VideoUnit[]): ReactNode }> {
  private _units: VideoUnit[] = [];

  override initState() {
    void this._load();
  }

  private async _load() {
    const units = await Promise.all(
      words.map(async (text) => {
        const vocId = answerOf(await service.QueryText({ text }))?.vocInfo?.vocMeta?.vocId;
        return answerOf(await service.GetVideoUnit({ vocId }))?.videoUnit ?? [];
      }),
    );
    this.setState(() => {
      this._units = units.flat();
    });
  }

  override build() {
    return this._units.length > 0 && this.props.children(this._units);
  }
}
