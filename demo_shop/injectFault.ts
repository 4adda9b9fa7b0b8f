import type { ServerResponse } from 'node:http';
import { setTimeout as pause } from 'node:timers/promises';

/** Faults that a test can order from the shop. Each function returns true if it has dealt with the request itself. */
const faults = {
  slow: async () => {
    await pause(600);
    return false;
  },
  late: async () => {
    await pause(1500);
    return false;
  },
  error: (response: ServerResponse) => {
    response.writeHead(500, 'Internal Server Error').end('<p>There has been a critical error on this website.</p>');
    return true;
  },
  redirect: (response: ServerResponse, elsewhere: string) => {
    response.writeHead(301, { location: elsewhere }).end();
    return true;
  },
  loginPage: (response: ServerResponse) => {
    response.writeHead(302, { location: '/wp-login.php?reauth=1' }).end();
    return true;
  },
  broken: (response: ServerResponse) => {
    response.writeHead(200, { 'content-type': 'application/json' }).end('{"broken": ');
    return true;
  },
  refusal: (response: ServerResponse) => {
    response.writeHead(200, { 'content-type': 'application/json' }).end('{"success":false,"data":"Please log in."}');
    return true;
  },
  /** Answers "false" without a reason, as WordPress does when a save has changed nothing. */
  false: (response: ServerResponse) => {
    response.writeHead(200, { 'content-type': 'application/json' }).end('false');
    return true;
  },
  silent: () => true,
};
export type Fault = keyof typeof faults;

export const injectFault = async (fault: Fault, response: ServerResponse, elsewhere: string): Promise<boolean> =>
  faults[fault](response, elsewhere);
