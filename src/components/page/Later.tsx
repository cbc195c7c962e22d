import { Children, type ReactNode, startTransition, use, useEffect, useState } from 'react';
import { idleTurn } from '@/core/page/idle';
import { IsWarmUp } from '@/core/page/warmUp';

const moments = {
  frame: () => new Promise(requestAnimationFrame),
  idle: () => new Promise(requestAnimationFrame).then(idleTurn),
};

interface LaterProps {
  /** "frame" for what the user is waiting to read, "idle" for the rest. */
  until?: keyof typeof moments;
  children: ReactNode;
}

/** Renders its children after the page's first frame, so that a slow phone shows that one sooner. */
export function Later({ until = 'frame', children }: LaterProps) {
  const [isDue, setDue] = useState(use(IsWarmUp));
  useEffect(() => {
    // A transition renders in short slices, between which the page keeps responding.
    if (!isDue) void moments[until]().then(() => startTransition(() => setDue(true)));
  }, [isDue, until]);
  return isDue && children;
}

/** Renders each child a frame after the one before, so that a long page needs no long task. */
export function OneByOne({ children }: { children: ReactNode }) {
  const [first, ...rest] = Children.toArray(children);
  return (
    <>
      {first}
      {rest.length > 0 && (
        <Later>
          <OneByOne>{rest}</OneByOne>
        </Later>
      )}
    </>
  );
}
