import { hostPort } from '~/host/port';
import { runApp } from '~/toolkit/app';

/** Stands in the client's place until it has an entry of its own. */
function Trial() {
  return (
    <main style={{ display: 'grid', height: '100%', placeContent: 'center', font: '600 17px Montserrat, sans-serif' }}>
      Kivo on {hostPort().platform}
    </main>
  );
}

runApp(document.getElementById('app') as HTMLElement, <Trial />);
