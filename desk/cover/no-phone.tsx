import icon from '../icon.svg';
import { showLayer } from './layer';

/** The end of the sentence "It keeps its data in this browser, which …", by the name of the error. */
const reasons: Record<string, string> = {
  SecurityError: `refuses it. Allow cookies and site data for ${location.host} in the browser’s settings, and load this page again`,
  QuotaExceededError: `has no room left for ${location.host}. Delete the data of this site in the browser’s settings, and load this page again`,
};

/** The end of that sentence for any error, if the page comes over plain HTTP from another address than localhost. */
const insecureReason = `allows that only at localhost. Forward port ${location.port || 80} to your own machine, and open it there`;

/**
 * Tells why a phone can't start, or throws an unknown error again. The promise never settles, so that nothing runs that
 * needs the phone.
 */
export function explainMissingPhone(error: Error): Promise<never> {
  const reason = isSecureContext ? reasons[error.name] : insecureReason;
  if (!reason) throw error;
  showLayer(
    'No phone',
    'inset: 0; width: 100%; height: 100%;',
    <main className="missing">
      <img src={icon} alt="" />
      <h1>The phone can’t start</h1>
      <p>It keeps its data in this browser, which {reason}.</p>
    </main>,
  );
  return new Promise(() => {});
}
