import { KivoCornflowerButton } from '~/kit/cornflower-button';
import { Navigator } from '~/toolkit/navigation/navigator';
import { type BuildContext, useSurrounding } from '~/toolkit/widget';
import type { Exhibit } from './exhibit';

/** An exhibit of something that opens above the page. */
export function opener(name: string, open: (context: BuildContext) => unknown, note?: string): Exhibit {
  return { name, show: () => <Opener open={open} />, ...(note && { note }) };
}

function Opener({ open }: { open(context: BuildContext): unknown }) {
  const navigator = useSurrounding(Navigator);
  return (
    <div style={{ padding: 8 }}>
      <KivoCornflowerButton text="打开" width={88} height={36} onPressed={() => navigator && open(navigator)} />
    </div>
  );
}
