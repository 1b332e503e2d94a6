import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {setTimeout as wait} from 'node:timers/promises';

import type {LookupReply} from '../src/contract/school';
import {required} from './core/endpoints';
import {HERE, readStored} from './core/files';
import {readBody, Refusal, refuse, type Body} from './core/request';
import {openSchools, type School, type Session} from './core/schools';
import {isTrouble, troubleDesk, withoutLists, type Trouble} from './core/trouble';
import {employeeRecord} from './data/employee';
import {lookups} from './data/schools';
import {endpoints} from './endpoints/all';
import {receiveMails, type NewMails} from './endpoints/messages';

/** A request as a test may ask about it: no token, no password. */
export type SeenRequest = {
  method: string;
  path: string;
  /** the start of its address; empty for the lookup server */
  school: string;
  /** the account whose token it carried */
  account?: string;
  query: Record<string, string>;
  /** the names of fields and files in the order in which they came */
  names: string[];
  fields: Record<string, unknown>;
  files: {field: string; filename: string; type: string; size: number}[];
};

/** A token that reached a server other than its own. */
export type Mixup = {method: string; path: string; school: string; tokenOf: string};

type Reply = {status: number; type?: string; bytes?: string | Buffer};
type Incoming = {method: string; path: string; slug: string; query: Record<string, string>};

const json = (status: number, body: unknown): Reply => ({
  status,
  type: 'application/json; charset=utf-8',
  bytes: JSON.stringify(body),
});

const anyOrigin = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE, OPTIONS',
  'Access-Control-Allow-Headers':
    'authorization, access-control-allow-origin, connection-type, content-type',
  'Access-Control-Max-Age': '600',
};

const isSecret = (name: string) => /password/i.test(name);
const logLength = 2000;

/** Starts the server on a port of its own, or on the one given. `stop` ends it. */
export const startDemoSchool = async ({port = 0}: {port?: number} = {}) => {
  const desk = troubleDesk();
  let schools = openSchools();
  let requests: SeenRequest[] = [];
  let mixups: Mixup[] = [];

  const schoolAt = (slug: string) => schools.find(({facts}) => facts.slug === slug);

  const reset = () => {
    desk.clear();
    schools = openSchools();
    requests = [];
    mixups = [];
  };

  const findSchools = (fields: Record<string, unknown>): LookupReply => {
    const byLink = fields.type !== undefined;
    const text = required(fields, 'school_group_id' in fields ? 'school_group_id' : 'school_code');
    const wanted = text
      .trim()
      .toLowerCase()
      .replace(/^https?:\/\/|\/$/g, '');
    const match = lookups.find(({code, link}) => wanted && wanted === (byLink ? link : code));
    const found = schools.filter(({facts}) => match && facts.slug.startsWith(match.slugs));
    return {
      success: true,
      message: 'Successfully',
      data: {domains: found.map(({record}) => record)},
    };
  };

  const receive = ({
    school = 'greenvalley',
    user = 'student',
    ...mails
  }: NewMails & Target = {}) => {
    const account = schoolAt(school)?.accounts.find(({userName}) => userName === user);
    const student = account?.students[0] ?? refuse(400, 'No such student');
    receiveMails(schoolAt(school)!, student, mails);
  };

  const addTrouble = (trouble: Trouble) => {
    desk.add(trouble);
    server.closeIdleConnections();
  };

  /** What tests and developers ask of the server itself. */
  const control: Record<string, (fields: Record<string, unknown>) => unknown> = {
    'POST _demo/trouble': fields =>
      isTrouble(fields) ? addTrouble(fields) : refuse(400, 'A trouble needs a path and a kind'),
    'DELETE _demo/trouble': desk.clear,
    'POST _demo/reset': reset,
    'GET _demo/requests': () => requests,
    'DELETE _demo/requests': () => void (requests = []),
    'GET _demo/mixups': () => mixups,
    'POST _demo/mail': fields => receive(fields),
    'GET _demo/employee': () => employeeRecord(schools[0]!),
  };

  /** The session of a token at this school; a token of another one is remembered. */
  const sessionOf = (incoming: Incoming, token: string | undefined) => {
    if (!token) {
      return undefined;
    }
    const home = schools.find(({sessions}) => sessions.has(token));
    if (home && home.facts.slug !== incoming.slug) {
      const {method, path, slug} = incoming;
      mixups.push({method, path, school: slug, tokenOf: home.facts.slug});
      return undefined;
    }
    return home?.sessions.get(token);
  };

  const answerSchool = (
    school: School,
    {method, path, query}: Incoming,
    {fields, files}: Body,
    session: Session | undefined,
  ): unknown => {
    const key = `${method} ${path}`;
    const call = {school, query, fields, files};
    const open = endpoints.open[key];
    if (open) {
      return open(call);
    }
    const forStudent = endpoints.student[key];
    const forStaff = endpoints.staff[key];
    if (!forStudent && !forStaff) {
      return refuse(404, `There is no ${key}`);
    }
    if (!session || session.ended) {
      return refuse(401, 'Unauthenticated.');
    }
    if (session.student) {
      const {student} = session;
      return forStudent ? forStudent({...call, session, student}) : refuse(403, 'For staff only');
    }
    return forStaff ? forStaff({...call, session}) : refuse(403, 'For students only');
  };

  const readFile = (school: School | undefined, path: string): Reply | undefined => {
    const upload = school?.uploads[Number(/^uploads\/(\d+)\//.exec(path)?.[1])];
    const file = upload ?? (path.startsWith('files/') ? readStored(path.slice(6)) : undefined);
    return file && {status: 200, type: file.type, bytes: file.bytes};
  };

  const answer = async (request: IncomingMessage): Promise<Reply | 'cut'> => {
    const {pathname, searchParams} = new URL(request.url ?? '/', HERE);
    const [, slug = '', path = ''] = /^(?:\/s\/([^/]+))?\/*(.*)$/.exec(pathname) ?? [];
    const query = Object.fromEntries(searchParams);
    const incoming = {method: request.method ?? 'GET', path, slug, query};
    const {method} = incoming;
    const body = await readBody(request);
    if (path.startsWith('_demo/')) {
      const act = control[`${method} ${path}`] ?? refuse(404, 'There is no such control');
      return json(200, act(body.fields) ?? {});
    }

    const token = /^Bearer (.+)$/.exec(request.headers.authorization ?? '')?.[1];
    const session = sessionOf(incoming, token);
    requests.push({
      ...{method, path, school: slug, account: session?.account.userName, query},
      names: body.names,
      fields: Object.fromEntries(Object.entries(body.fields).filter(([name]) => !isSecret(name))),
      files: body.files.map(({bytes, ...file}) => ({...file, size: bytes.length})),
    });
    requests = requests.slice(-logLength);

    const trouble = desk.next(path);
    if (trouble?.kind === 'cut') {
      return 'cut';
    }
    if (trouble?.kind === 'slow') {
      await wait(trouble.ms ?? 3000, undefined, {ref: false});
    }
    if (trouble?.kind === 'status') {
      return json(trouble.status ?? 500, {
        success: false,
        message: trouble.message ?? 'Server Error',
      });
    }
    if (trouble?.kind === 'empty') {
      return {status: 200};
    }

    const school = schoolAt(slug);
    const file = method === 'GET' ? readFile(school, path) : undefined;
    if (file) {
      return file;
    }
    const mode = request.headers['connection-type'];
    if (mode !== undefined && mode !== (method === 'GET' ? '_read' : '_write')) {
      refuse(400, `Connection-Type ${String(mode)} does not fit ${method}`);
    }
    const reply =
      !slug && `${method} ${path}` === 'POST api/schools'
        ? findSchools(body.fields)
        : answerSchool(school ?? refuse(404, 'No school is here'), incoming, body, session);
    return json(200, trouble?.kind === 'emptyList' ? withoutLists(reply) : reply);
  };

  const send = (request: IncomingMessage, response: ServerResponse, reply: Reply) => {
    const scheme = request.headers['x-forwarded-proto'] ?? 'http';
    const origin = `${String(scheme)}://${request.headers.host ?? 'localhost'}`;
    const {status, type, bytes = ''} = reply;
    response.writeHead(status, {
      ...anyOrigin,
      ...(type ? {'Content-Type': type} : {}),
      ...(desk.breaksConnections() ? {Connection: 'close'} : {}),
    });
    response.end(typeof bytes === 'string' ? bytes.replaceAll(HERE, origin) : bytes);
  };

  const server = createServer((request, response) => {
    if (request.method === 'OPTIONS') {
      send(request, response, {status: 204});
      return;
    }
    answer(request)
      .catch((error: unknown): Reply => {
        const status = error instanceof Refusal ? error.status : 500;
        return json(status, {success: false, message: String((error as Error).message)});
      })
      .then(reply => (reply === 'cut' ? request.socket.destroy() : send(request, response, reply)));
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, '127.0.0.1', resolve);
  });
  const opened = (server.address() as AddressInfo).port;

  return {
    url: `http://127.0.0.1:${opened}`,
    port: opened,
    stop: () =>
      new Promise<void>(resolve => {
        server.close(() => resolve());
        server.closeAllConnections();
      }),
    /** Makes the next requests to a path fail, or all of them, until `endTrouble`. */
    trouble: addTrouble,
    endTrouble: desk.clear,
    reset,
    requests: () => requests,
    mixups: () => mixups,
    /** New mails arrive for a student. */
    mail: receive,
    schools: () => schools,
  };
};

type Target = {school?: string; user?: string};

export type DemoSchool = Awaited<ReturnType<typeof startDemoSchool>>;
