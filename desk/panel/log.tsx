import { useMemo, useState } from 'react';
import type { Crossing } from '../host/border';
import type { Desk } from '../host/desk';
import css from './log.module.css';
import { print, summarize } from './print';
import { useCrossings } from './use-crossings';

const maxRows = 300;

/** The buttons above the log. Each shows only the channels whose names match. */
const subjects: Record<string, RegExp> = {
  All: /./,
  Network: /^(wj_network|wj_image|plugins.vantel.io\/wschannel)/,
  Analytics: /^applog$/,
  Messages: /^(alog|monitor)$/,
  Player: /^vantel.io\/videoPlayer/,
  Phone: /^(?!wj_|applog|alog|monitor|vantel.io\/videoPlayer|plugins.vantel.io\/wschannel)/,
};

interface Row {
  crossing: Crossing;
  /** How many calls or events this row stands for. */
  count: number;
}

/** What has lately crossed the border between the client and the phone, the newest first. */
export function Log({ desk }: { desk: Desk }) {
  const [subject, setSubject] = useState('All');
  const [search, setSearch] = useState('');
  const [lastCleared, setLastCleared] = useState<Crossing | null>(null);
  const [openedCrossing, setOpenedCrossing] = useState<Crossing | null>(null);
  const version = useCrossings(desk);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the list of crossings grows in place
  const rows = useMemo(
    () => selectRows(desk.phone.crossings, lastCleared, subjects[subject] as RegExp, search.toLowerCase()),
    [desk, version, lastCleared, subject, search],
  );

  return (
    <section className={css.log}>
      <header>
        <input
          type="search"
          placeholder="Search calls and events"
          aria-label="Search calls and events"
          value={search}
          onChange={({ target }) => setSearch(target.value)}
        />
        <button type="button" onClick={() => setLastCleared(desk.phone.crossings.at(-1) ?? null)}>
          Clear
        </button>
      </header>
      <nav>
        {Object.keys(subjects).map((name) => (
          <button key={name} type="button" aria-pressed={name === subject} onClick={() => setSubject(name)}>
            {name}
          </button>
        ))}
      </nav>
      <ol>
        {rows.map(({ crossing, count }) => (
          <li key={crossing.id} data-kind={crossing.error ? 'error' : crossing.kind}>
            <button type="button" onClick={() => setOpenedCrossing(openedCrossing === crossing ? null : crossing)}>
              <time>{new Date(crossing.at).toLocaleTimeString('en-GB')}</time>
              <b>{titleOf(crossing)}</b>
              {count > 1 && <i>× {count}</i>}
              <span>{summarize(crossing.args, titleOf(crossing))}</span>
            </button>
            {openedCrossing === crossing && <Details crossing={crossing} />}
          </li>
        ))}
      </ol>
      {!rows.length && <p>Nothing yet</p>}
    </section>
  );
}

function Details({ crossing: { kind, channel, args, answer, error } }: { crossing: Crossing }) {
  return (
    <dl>
      <dt>Channel</dt>
      <dd>{channel}</dd>
      <dt>{kind === 'event' ? 'Event' : 'Arguments'}</dt>
      <dd>{print(args)}</dd>
      {kind !== 'event' && <dt>Answer</dt>}
      {kind !== 'event' && !error && <dd>{answer === undefined ? 'not yet' : print(answer)}</dd>}
      {error && <dd>{`${error.code}: ${error.message}\n${print(error.details)}`}</dd>}
    </dl>
  );
}

function titleOf({ channel, method, args }: Crossing): string {
  if (method) return method;
  const event = args as { event?: string; event_name?: string } | null;
  return event?.event ?? event?.event_name ?? (channel.split(/[./]/).pop() as string);
}

function selectRows(crossings: Crossing[], lastCleared: Crossing | null, subject: RegExp, search: string): Row[] {
  const rows: Row[] = [];
  for (let index = crossings.length - 1; index >= 0 && rows.length < maxRows; index--) {
    const crossing = crossings[index] as Crossing;
    if (crossing === lastCleared) break;
    if (!subject.test(crossing.channel)) continue;
    if (search && !`${crossing.channel} ${crossing.method} ${print(crossing.args)}`.toLowerCase().includes(search))
      continue;
    const last = rows.at(-1);
    const isSame = last?.crossing.method === crossing.method && last.crossing.channel === crossing.channel;
    // Calls for a clip's position come again and again, so successive ones share a row.
    if (isSame && crossing.method === 'position') last.count++;
    else rows.push({ crossing, count: 1 });
  }
  return rows;
}
