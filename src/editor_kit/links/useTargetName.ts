import { useEffect, useState } from 'react';
import { useApp } from '../../app_context/useApp';
import type { LinkTargets } from './targets';

/** What a link leads to by its name; by its id until that is known. */
export function useTargetName(targets: LinkTargets | undefined, id: string): string {
  const app = useApp();
  const [asked, setAsked] = useState({ id: '', name: '' });
  useEffect(() => {
    if (!id) return;
    let isWanted = true;
    const keep = (name = '') => isWanted && setAsked({ id, name });
    // Without an answer the id has to do.
    targets?.askName?.(app, id).then(keep, () => {});
    return () => {
      isWanted = false;
    };
  }, [app, targets, id]);
  return targets?.nameOf?.(app.model, id) ?? ((asked.id === id && asked.name) || id);
}
