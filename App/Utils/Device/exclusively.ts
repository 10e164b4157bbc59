import { Locks } from 'App/Platform/Locks';

/** Runs the work while no other work of that name runs, in the order of asking. It must not ask for its own name again. */
export const exclusively = async <Result>(name: string, work: () => Promise<Result>): Promise<Result> => {
  const release = await Locks.acquire(name);
  try {
    return await work();
  } finally {
    release();
  }
};
