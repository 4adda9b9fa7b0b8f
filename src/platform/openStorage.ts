import { type DBSchema, type IDBPDatabase, openDB } from 'idb';
import { inTime } from './inTime';

export type UseStorage<Schema extends DBSchema> = <Result>(
  work: (database: IDBPDatabase<Schema>) => Promise<Result>,
) => Promise<Result>;

/**
 * Opens a database of this browser, and returns the function that does all work with it. Browsers may close it while the
 * page goes on, as iPhones do in the background. So it is opened again after a failure, and the work done once more.
 */
export async function openStorage<Schema extends DBSchema>(
  name: string,
  create: (database: IDBPDatabase<Schema>) => void,
): Promise<UseStorage<Schema>> {
  const open = () => openDB<Schema>(name, 1, { upgrade: create });
  let database = await inTime(open());
  const run: UseStorage<Schema> = async (work) => work(database);
  const runAgain: UseStorage<Schema> = async (work) => {
    database.close();
    database = await open();
    return work(database);
  };
  return (work) => inTime(run(work).catch(() => runAgain(work)));
}
