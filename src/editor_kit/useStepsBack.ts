import { useRef } from 'react';
import type { Undo } from '../model/undo';
import { useToasts } from '../toolkit/overlays/useToasts';

/**
 * For changes that owners try one after the other: each "Undo" leads one step back, also to a change whose own message
 * has gone by then. `text` says what has changed.
 */
export function useStepsBack(text: string) {
  const toasts = useToasts();
  const steps = useRef<Undo[]>([]);
  const offer = () => {
    const step = steps.current.findLast(({ isOver }) => !isOver?.());
    if (!step) return;
    const goBack = () => {
      step();
      steps.current = steps.current.filter((other) => other !== step);
      offer();
    };
    toasts.show({ text, action: { label: 'Undo', onPress: goBack }, isOver: step.isOver });
  };
  return (undo: Undo) => {
    steps.current.push(undo);
    offer();
  };
}
