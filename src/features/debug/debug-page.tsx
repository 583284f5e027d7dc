import type { ReactNode } from 'react';
import { KivoCustomAppBar } from '~/kit/app-bar';
import { Picture } from '~/kit/picture';
import { KivoScaffold } from '~/kit/scaffold';
import { KivoGestureDetector } from '~/toolkit/gestures/gesture-detector';
import { KivoSingleChildScrollView } from '~/toolkit/scrolling/scroll-view';
import { hideKeyboard } from '~/toolkit/text/text-field';
import styles from './debug.module.css';

/** A page of the testers' tools. `children` are its rows. */
export function DebugPage({ title, children }: { title: string; children: ReactNode }) {
  return (
    <KivoScaffold
      appBar={<KivoCustomAppBar titleText={title} />}
      body={
        <KivoSingleChildScrollView>
          <KivoGestureDetector className={styles.rows} excludeFromSemantics onTap={hideKeyboard}>
            {children}
          </KivoGestureDetector>
        </KivoSingleChildScrollView>
      }
    />
  );
}

/** A row with a tool: its title, and the controls that work it. */
export const Row = ({ title, children }: { title: string; children?: ReactNode }) => (
  <div className={styles.row}>
    <h2>{title}</h2>
    {children}
  </div>
);

/** A row that opens a page or a dialog. */
export const LinkRow = ({ title, value, onTap }: { title: string; value?: string; onTap(): void }) => (
  <KivoGestureDetector className={styles.row} onTap={onTap}>
    <h2>
      {title}
      {value && <span className={styles.value}>{value}</span>}
    </h2>
    <Picture name="grey_arr" width={8} height={12} />
  </KivoGestureDetector>
);

export const SmallButton = ({ text, onTap }: { text: string; onTap(): void }) => (
  <KivoGestureDetector className={styles.button} onTap={onTap}>
    {text}
  </KivoGestureDetector>
);

export interface TickProps {
  value: boolean;
  onChanged(value: boolean): void;
  /** The name of the box: `label` is a text beside it, `aria-label` is for screen readers alone. */
  label?: string;
  'aria-label'?: string;
  /** Whether only one box of its group can be ticked. */
  isRadio?: boolean;
}

export const Tick = ({ value, onChanged, label, isRadio, ...box }: TickProps) => (
  <KivoGestureDetector
    className={styles.tick}
    role={isRadio ? 'radio' : 'checkbox'}
    aria-checked={value}
    onTap={() => onChanged(isRadio || !value)}
    {...box}
  >
    {label}
    <span className={styles.box}>
      <Picture name={value ? 'mine_selected_box' : 'mine_unselected_box'} width={18} height={18} />
    </span>
  </KivoGestureDetector>
);

/** A plain list of things to open, each by its name. */
export const Entries = ({ entries }: { entries: readonly [name: string, open: () => void][] }) =>
  entries.map(([name, open]) => (
    <KivoGestureDetector key={name} className={styles.entry} onTap={open}>
      {name}
    </KivoGestureDetector>
  ));
