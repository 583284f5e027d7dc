import { type FormEvent, type ReactNode, useContext, useEffect, useId, useState } from 'react';
import { deployment } from '~/host/deployment';
import { parseJson } from '~/toolkit/json';
import { useValue } from '~/toolkit/notifier';
import type { Desk } from '../host/desk';
import { useTime } from '../use-time';
import { FieldScope, Row, useDraft } from './fields';
import css from './fields.module.css';
import { useCrossings } from './use-crossings';

const useDesk = (): Desk => useContext(FieldScope).desk;

/** Shows and sets the phone's day and time. */
export function ClockField() {
  const desk = useDesk();
  const id = useId();
  const { clockAhead } = useValue(desk.phone.settings);
  const time = useTime(clockAhead);
  const zoneOffset = time.getTimezoneOffset() * 60_000;
  const text = new Date(time.getTime() - zoneOffset).toISOString().slice(0, 16);
  /** Sets the clock while the client is in the background, as on a phone. The client checks the date on its return. */
  const setClock = (clock: string | null) => {
    const isInClient = desk.phone.visiting.value === null;
    if (isInClient) desk.pause();
    desk.set({ clock });
    if (isInClient) desk.resume();
  };
  const field = useDraft(text, (clock) => clock && setClock(clock));
  return (
    <Row label="Clock" id={id}>
      {clockAhead !== 0 && (
        <button type="button" className={css.link} onClick={() => setClock(null)}>
          Now
        </button>
      )}
      <input id={id} type="datetime-local" max="9999-12-31T23:59" {...field} />
    </Row>
  );
}

const sides = ['top', 'right', 'bottom', 'left'] as const;

/** What notches and bars take of the screen. */
export function InsetsField() {
  const desk = useDesk();
  const { insets } = useValue(desk.phone.settings);
  return (
    <Row label="Safe areas">
      <span className={css.insets}>
        {sides.map((side) => (
          <input
            key={side}
            type="number"
            min={0}
            aria-label={`Safe area ${side}`}
            title={side}
            value={insets[side]}
            onChange={({ target }) => desk.set({ insets: { ...insets, [side]: Number(target.value) } })}
          />
        ))}
      </span>
    </Row>
  );
}

/** Who is signed in, as the account service has it. */
export function LearnerRow() {
  const desk = useDesk();
  useCrossings(desk);
  const account = desk.phone.accounts.current;
  return (
    <Row label="Signed in">
      <output>{account ? `${account.mobile ?? 'without a number'} · …${account.id.slice(-4)}` : 'Nobody'}</output>
    </Row>
  );
}

/** A form that says beside its button whether its action has worked. */
function Form({ label, action, onSubmit, children }: FormProps) {
  const [outcome, setOutcome] = useState('');
  const { search } = useContext(FieldScope);
  if (!label.toLowerCase().includes(search.toLowerCase())) return null;
  const submit = async (event: FormEvent) => {
    event.preventDefault();
    await onSubmit().then(
      () => setOutcome('Done'),
      (error: Error) => setOutcome(error.message),
    );
    setTimeout(() => setOutcome(''), 4000);
  };
  return (
    <form className={css.form} aria-label={label} onSubmit={submit}>
      <h3>{label}</h3>
      {children}
      <footer>
        <output>{outcome}</output>
        <button type="submit">{action}</button>
      </footer>
    </form>
  );
}

interface FormProps {
  label: string;
  action: string;
  onSubmit(): Promise<void>;
  children: ReactNode;
}

interface Template {
  label: string;
  value: unknown;
}

/** A field for a JSON text, with a menu of templates to start from. */
function TemplateText<T extends Template>({ name, templates, text, onChange }: TemplateTextProps<T>) {
  const choose = (index: number) => {
    const template = templates[index] as T;
    onChange(print(template.value), template);
  };
  return (
    <>
      <select aria-label={`${name} template`} onChange={({ target }) => choose(Number(target.value))}>
        {templates.map(({ label }, index) => (
          <option key={label} value={index}>
            {label}
          </option>
        ))}
      </select>
      <textarea aria-label={name} rows={5} value={text} onChange={({ target }) => onChange(target.value)} />
    </>
  );
}

interface TemplateTextProps<T> {
  name: string;
  templates: T[];
  text: string;
  onChange(text: string, template?: T): void;
}

const reminder = {
  type: 1,
  label: 'Study reminder',
  value: {
    content: '队友喊你来学习啦',
    avatar_url: `https://${deployment.imageStorageMarks.join('')}people/1`,
    reminders: ['小岚', '阿知'],
  },
};

const messages = [
  reminder,
  { type: 2, label: 'Team red dot', value: { show_red_dot: true } },
  { type: 3, label: 'Team pop-up', value: { content: '你的小队今天全员打卡，奖学金翻倍！' } },
  {
    type: 4,
    label: 'Invitation accepted',
    value: { invite_num: 1, coin_num: 2000, button: '去看看', schema: '//my_coin_detail' },
  },
  { type: 0, label: 'Unknown kind', value: {} },
];

export function MessageForm() {
  const desk = useDesk();
  const [type, setType] = useState(reminder.type);
  const [payload, setPayload] = useState(print(reminder.value));
  const change = (text: string, template?: (typeof messages)[number]) => {
    setPayload(text);
    if (template) setType(template.type);
  };
  return (
    <Form label="Push message" action="Send" onSubmit={() => desk.push({ message_type: type, Payload: payload })}>
      <TemplateText name="Payload" templates={messages} text={payload} onChange={change} />
    </Form>
  );
}

const refusal = { errNo: 5, errTips: '服务开小差了' };

const responses: Template[] = [
  { label: 'Error with a text', value: refusal },
  { label: 'Error without a text', value: { errNo: 5 } },
  { label: 'Status 500', value: { $status: 500 } },
  { label: 'Damaged answer', value: { $broken: true } },
  { label: 'Three seconds late', value: { $delay: 3000 } },
  { label: 'Done, but the answer is lost', value: { $sample: true, $status: 504 } },
  { label: 'Sample data again', value: null },
];

interface Scenarios {
  operations: string[];
  /** The special answers, by operation and name. */
  answers: Record<string, Record<string, unknown>>;
  /** The names of states of the learner, by group. */
  states: [group: string, names: string[]][];
}

/** The service's operations, its special answers to them, and the states into which it can put the learner. */
function useScenarios(): Scenarios {
  const [scenarios, setScenarios] = useState<Scenarios>({ operations: [], answers: {}, states: [] });
  useEffect(() => {
    void fetch('/desk/scenario').then(async (response) => setScenarios(await response.json()));
  }, []);
  return scenarios;
}

export function LearnerForm() {
  const desk = useDesk();
  const { states } = useScenarios();
  const [state, setState] = useState('new learner');
  return (
    <Form label="Learner" action="Put into this state" onSubmit={() => desk.setScenario(state)}>
      <select aria-label="State of the learner" value={state} onChange={({ target }) => setState(target.value)}>
        {states.map(([group, names]) => (
          <optgroup key={group} label={group}>
            {names.map((name) => (
              <option key={name}>{name}</option>
            ))}
          </optgroup>
        ))}
      </select>
    </Form>
  );
}

export function ScenarioForm() {
  const desk = useDesk();
  const { operations, answers } = useScenarios();
  const [operation, setOperation] = useState('GetMyStudy');
  const [response, setResponse] = useState(print(refusal));
  const answersOfOperation = Object.entries(answers[operation] ?? {}).map(([label, value]) => ({ label, value }));
  const change = (name: string) => {
    setOperation(name);
    setResponse(print(refusal));
  };
  return (
    <Form
      label="Service scenario"
      action="Answer so"
      onSubmit={async () => desk.setScenario(operation, parseJson(response))}
    >
      <select aria-label="Operation" value={operation} onChange={({ target }) => change(target.value)}>
        {operations.map((name) => (
          <option key={name}>{name}</option>
        ))}
      </select>
      <TemplateText
        key={operation}
        name="Response"
        templates={[...responses, ...answersOfOperation]}
        text={response}
        onChange={setResponse}
      />
    </Form>
  );
}

export function RouteForm() {
  const desk = useDesk();
  const [route, setRoute] = useState('zqschema1638://search?source=push');
  return (
    <Form
      label="Open a page from outside"
      action="Open"
      onSubmit={async () => desk.emit('com.lumavox.kivo/router', route)}
    >
      <input aria-label="Route" value={route} onChange={({ target }) => setRoute(target.value)} />
    </Form>
  );
}

const print = (value: unknown) => JSON.stringify(value, null, 2);
