import type { FocusEvent, ReactNode } from 'react';
import { StatefulWidget } from '~/toolkit/widget';
import { SearchRawKeyboard } from './search-raw-keyboard';

export interface SearchRawKeyboardListenerProps {
  onKey(event: KeyboardEvent): void;
  className?: string | undefined;
  children: ReactNode;
}

/** Calls `onKey` when a key is pressed or let go while something inside this widget has the focus. */
export class SearchRawKeyboardListener extends StatefulWidget<SearchRawKeyboardListenerProps> {
  private _stopListening: (() => void) | null = null;

  private readonly _attachKeyboardIfDetached = () => {
    const { instance } = SearchRawKeyboard;
    this._stopListening ??= instance.subscribe(() => {
      if (instance.event) this.props.onKey(instance.event);
    });
  };

  private _detachKeyboardIfAttached() {
    this._stopListening?.();
    this._stopListening = null;
  }

  private readonly _onBlur = ({ currentTarget, relatedTarget }: FocusEvent) => {
    if (!currentTarget.contains(relatedTarget)) this._detachKeyboardIfAttached();
  };

  override dispose() {
    this._detachKeyboardIfAttached();
  }

  override build() {
    const { className, children } = this.props;
    return (
      <search className={className} onFocus={this._attachKeyboardIfDetached} onBlur={this._onBlur}>
        {children}
      </search>
    );
  }
}
