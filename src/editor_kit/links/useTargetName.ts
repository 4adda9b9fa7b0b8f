import { useEffect, useState } from 'react';
import { useApp } from '../../app_context/useApp';
import { isWebAddress } from '../../platform/isWebAddress';
import type { LinkTargets, TargetName } from './targets';

/** The name of what a link leads to. Call this in an observer. */
export function useTargetName(targets: LinkTargets | undefined, id: string): TargetName {
  const app = useApp();
  const held = targets?.nameOf(app.model, id);
  const [asked, setAsked] = useState<{ targets: LinkTargets; id: string; name: TargetName }>();
  const isHeld = held !== undefined;
  useEffect(() => {
    if (!targets || isHeld || id === '') return;
    let isWanted = true;
    const keep = (name: TargetName) => isWanted && setAsked({ targets, id, name });
    // If the site doesn't answer, the name stays unknown.
    targets.askName(app, id).then(keep, () => {});
    return () => {
      isWanted = false;
    };
  }, [app, targets, id, isHeld]);
  const name = held ?? (asked?.targets === targets && asked?.id === id ? asked.name : undefined);
  if (name) return name;
  // A web page without a known name is shown by its address.
  if (targets && isWebAddress(id)) return id;
  // The id is "0" until a target is chosen, so nothing has been deleted.
  return id === '0' ? undefined : name;
}
