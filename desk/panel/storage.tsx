import { useContext, useReducer } from 'react';
import { parseJson, stringifyJson } from '~/toolkit/json';
import type { Storage, StoredValue } from '../host/storage';
import { Entry, FieldScope, Group } from './fields';
import { useCrossings } from './use-crossings';

const parts = {
  preferences: 'Preferences',
  host_preferences: 'Preferences of the host',
  data_center: 'Shared with the host',
};

/**
 * The preferences of client and host, and the values that they share. The client reads its preferences only once, so a
 * change needs a restart.
 */
export function StorageGroups() {
  const { desk } = useContext(FieldScope);
  useCrossings(desk);
  const [, showChange] = useReducer((changes: number) => changes + 1, 0);
  const enter = (storage: Storage, key: string, text: string) => {
    change(storage, key, text);
    showChange();
  };
  return Object.entries(parts).map(([name, title]) => {
    const storage = desk.phone.storage.part(name);
    return (
      <Group key={name} title={title}>
        {Object.entries(storage.all())
          .sort(([a], [b]) => a.localeCompare(b))
          .map(([key, value]) => (
            <Entry key={key} label={key} value={stringifyJson(value)} onEnter={(text) => enter(storage, key, text)} />
          ))}
      </Group>
    );
  });
}

/** Saves a value that was typed as JSON. An empty text deletes the key; invalid JSON changes nothing. */
function change(storage: Storage, key: string, text: string): void {
  if (!text) storage.remove(key);
  else if (isJson(text)) storage.set(key, parseJson(text) as StoredValue);
}

function isJson(text: string): boolean {
  try {
    JSON.parse(text);
    return true;
  } catch {
    return false;
  }
}
