import { useValue } from '~/toolkit/notifier';
import type { Desk } from '../host/desk';
import type { Visit } from '../host/phone';
import type { Settings } from '../host/settings';
import { frameAddress, frameRights } from '../host/web/frame-address';
import icon from '../icon.svg';
import { useTime } from '../use-time';
import { showLayer } from './layer';

/** While the learner is somewhere else on the phone, covers the client with that place, such as the home screen. */
export function coverClient(desk: Desk): void {
  const { visiting } = desk.phone;
  let uncover = () => {};
  visiting.addListener(() => {
    uncover();
    uncover = visiting.value ? cover(desk, visiting.value) : () => {};
  });
}

const cover = (desk: Desk, visit: Visit) =>
  showLayer(visit.title, 'inset: 0; width: 100%; height: 100%;', <VisitedPlace desk={desk} visit={visit} />).end;

function VisitedPlace({ desk, visit }: { desk: Desk; visit: Visit }) {
  const { insets, clockAhead } = useValue(desk.phone.settings);
  const time = useTime(clockAhead);
  const padding = { paddingTop: insets.top, paddingBottom: insets.bottom };
  if (visit.title === 'Home screen') {
    return (
      <main className="home" style={padding}>
        <time>{time.toLocaleTimeString('en-GB', { hour: '2-digit', minute: '2-digit' })}</time>
        <p>{time.toLocaleDateString('en-GB', { weekday: 'long', day: 'numeric', month: 'long' })}</p>
        <button type="button" className="app" onClick={() => desk.resume()}>
          <img src={icon} alt="" />
          Kivo
        </button>
      </main>
    );
  }
  return (
    <main className="place" style={padding}>
      <header>
        <button type="button" onClick={() => desk.resume()}>
          {visit.url ? 'Close' : '‹ Kivo'}
        </button>
        <h1>{visit.title}</h1>
      </header>
      {visit.url ? (
        <iframe title={visit.title} sandbox={frameRights} src={frameAddress(desk.phone, visit.url)} />
      ) : (
        <Permissions desk={desk} />
      )}
    </main>
  );
}

const permissions = [
  { name: 'notificationPermission', label: 'Notifications', on: 1, off: 0 },
  { name: 'lockScreenPermission', label: 'Show on lock screen', on: true, off: false },
  { name: 'floatingWindowPermission', label: 'Show over other apps', on: true, off: false },
] as const;

function Permissions({ desk }: { desk: Desk }) {
  const settings = useValue(desk.phone.settings);
  return (
    <>
      <ul>
        {permissions.map(({ name, label, on, off }) => (
          <li key={name}>
            <label>
              {label}
              <input
                type="checkbox"
                checked={settings[name] === on}
                onChange={({ target }) => desk.set({ [name]: target.checked ? on : off } as Partial<Settings>)}
              />
            </label>
          </li>
        ))}
      </ul>
      <p>These are the settings of the phone. Allow Kivo what you like, then go back.</p>
      <button type="button" className="back" onClick={() => desk.resume()}>
        Back to Kivo
      </button>
    </>
  );
}
