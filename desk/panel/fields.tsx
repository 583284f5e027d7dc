import {
  type ChangeEvent,
  createContext,
  type KeyboardEvent,
  type ReactNode,
  useContext,
  useId,
  useState,
} from 'react';
import { useValue } from '~/toolkit/notifier';
import type { Desk } from '../host/desk';
import type { Settings } from '../host/settings';
import css from './fields.module.css';

/** The desk that the panel's fields change, and the search: only fields with this text in their label are shown. */
export const FieldScope = createContext({ search: '' } as { desk: Desk; search: string });

interface FieldProps<Name extends keyof Settings = keyof Settings> {
  name: Name;
  label: string;
  /** Whether a change restarts the client, so that all parts of it read the new value. */
  restarts?: boolean;
}

type Options<Value> = [value: Value, label: string][];

function useField<Name extends keyof Settings>({ name, restarts }: FieldProps<Name>) {
  const { desk } = useContext(FieldScope);
  const value = useValue(desk.phone.settings)[name];
  const change = (next: Settings[Name]) => {
    desk.set({ [name]: next } as Partial<Settings>);
    if (restarts) desk.restart();
  };
  return [value, change] as const;
}

export function Group({ title, children }: { title: string; children: ReactNode }) {
  return (
    <section className={css.group}>
      <h2>{title}</h2>
      {children}
    </section>
  );
}

/** A label with its field or value. Hidden unless the label contains the text of the search. */
export function Row({ label, id, children }: { label: string; id?: string; children: ReactNode }) {
  const { search } = useContext(FieldScope);
  if (!label.toLowerCase().includes(search.toLowerCase())) return null;
  return (
    <div className={css.row}>
      <label htmlFor={id}>{label}</label>
      {children}
    </div>
  );
}

/** A few options, side by side. */
export function Segments<Name extends keyof Settings>(props: FieldProps<Name> & { options: Options<Settings[Name]> }) {
  const [value, change] = useField(props);
  return (
    <Row label={props.label}>
      <div className={css.segments} role="radiogroup" aria-label={props.label}>
        {props.options.map(([option, label]) => (
          <label key={label}>
            <input type="radio" name={props.name} checked={value === option} onChange={() => change(option)} />
            {label}
          </label>
        ))}
      </div>
    </Row>
  );
}

export function Menu<Name extends keyof Settings>(props: FieldProps<Name> & { options: Options<Settings[Name]> }) {
  const [value, change] = useField(props);
  const id = useId();
  return (
    <Row label={props.label} id={id}>
      <select id={id} value={String(value)} onChange={({ target }) => change(target.value as Settings[Name])}>
        {props.options.map(([option, label]) => (
          <option key={label} value={String(option)}>
            {label}
          </option>
        ))}
      </select>
    </Row>
  );
}

export function Switch(props: FieldProps<SettingsOf<boolean>>) {
  const [value, change] = useField(props);
  const id = useId();
  return (
    <Row label={props.label} id={id}>
      <input id={id} type="checkbox" checked={value} onChange={({ target }) => change(target.checked)} />
    </Row>
  );
}

/** The props of a text field that calls `onEnter` only when it loses the focus or the enter key is pressed. */
export function useDraft(value: string | number, onEnter: (text: string) => void) {
  const [draft, setDraft] = useState<string | null>(null);
  const enter = () => {
    if (draft !== null) onEnter(draft);
    setDraft(null);
  };
  return {
    value: draft ?? value,
    onChange: ({ target }: ChangeEvent<HTMLInputElement>) => setDraft(target.value),
    onBlur: enter,
    onKeyDown: ({ key }: KeyboardEvent) => key === 'Enter' && enter(),
  };
}

export function Entry({ label, value, onEnter }: EntryProps) {
  const id = useId();
  return (
    <Row label={label} id={id}>
      <input id={id} type={typeof value === 'number' ? 'number' : 'text'} {...useDraft(value, onEnter)} />
    </Row>
  );
}

interface EntryProps {
  label: string;
  value: string | number;
  onEnter(text: string): void;
}

export function Text(props: FieldProps<SettingsOf<string> | SettingsOf<number>>) {
  const [value, change] = useField(props);
  const take = (text: string) => change(typeof value === 'number' ? Number(text) : text);
  return <Entry label={props.label} value={value} onEnter={take} />;
}

type SettingsOf<Value> = { [Name in keyof Settings]: Settings[Name] extends Value ? Name : never }[keyof Settings];
