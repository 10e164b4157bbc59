import type { PropsWithChildren } from 'react';

/** A phone lays everything out in the direction of its own language. */
export const ReadingDirection = ({ children }: PropsWithChildren) => children;
