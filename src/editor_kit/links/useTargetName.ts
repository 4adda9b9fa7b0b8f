import { useEffect, useState } from 'react';
import { useApp } from '../../app_context/useApp';
import { isWebAddress } from '../../platform/isWebAddress';
import type { LinkTargets, TargetName } from './targets';

/** What a link leads to is called. For observers. */
export function useTargetName(targets: LinkTargets | undefined, id: string): TargetName {
  const app = useApp();
  const held = targets?.nameOf(app.model, id);
  const [asked, setAsked] = useState<{ targets: LinkTargets; id: string; name: TargetName }>();
  const isHeld = held !== undefined;
  useEffect(() => {
    if (!targets || isHeld || id === '') return;
    let isWanted = true;
    const keep = (name: TargetName) => isWanted && setAsked({ targets, id, name });
    // Without an answer the link claims nothing.
    targets.askName(app, id).then(keep, () => {});
    return () => {
      isWanted = false;
    };
  }, [app, targets, id, isHeld]);
  const name = held ?? (asked?.targets === targets && asked?.id === id ? asked.name : undefined);
  if (name) return name;
  // An address says itself where it leads.
  if (targets && isWebAddress(id)) return id;
  // Before anything is chosen the id is 0.
  return id === '0' ? undefined : name;
}
