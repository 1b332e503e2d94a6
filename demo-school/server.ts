import {createServer, type IncomingMessage, type ServerResponse} from 'node:http';
import type {AddressInfo} from 'node:net';
import {setTimeout as wait} from 'node:timers/promises';

import {currentYear, setClock} from './core/dates';
import {HERE, readStored} from './core/files';
import {Page, PlainText, Redirect} from './core/replies';
import {readBody, Refusal, refuse} from './core/request';
import {
  isTrouble,
  troubleDesk,
  withNulls,
  written,
  withoutLists,
  type Trouble,
} from './core/trouble';
import {openWorld, type Incoming} from './core/world';
import {setAssignments} from './data/assignments';
import {employeeRecord} from './data/employee';
import {setHomework} from './data/homeworkLists';
import {receiveMails, receiveStaffMails, type NewMails} from './data/mailboxes';
import {visitorCounts} from './data/visitors';
import {signaturesOf} from './endpoints/consent';
import {heldMarks} from './endpoints/markentry';
import {publishResult, setAchievements} from './endpoints/progress';
import {changeQuiz, heldQuizzes, type QuizChange} from './endpoints/quiz';
import {addTasks} from './endpoints/staffWork';

type Reply = {status: number; type?: string; bytes?: string | Buffer; location?: string};

const json = (status: number, body: unknown): Reply => ({
  status,
  type: 'application/json; charset=utf-8',
  bytes: JSON.stringify(body),
});

const asReply = (answer: unknown, write = (record: unknown) => record): Reply => {
  if (answer instanceof Page) {
    return {status: 200, type: 'text/html; charset=utf-8', bytes: answer.html};
  }
  if (answer instanceof PlainText) {
    return {status: 200, type: 'text/plain; charset=utf-8', bytes: answer.text};
  }
  return answer instanceof Redirect
    ? {status: 303, location: answer.address}
    : json(200, write(answer));
};

const anyOrigin = {
  'Access-Control-Allow-Origin': '*',
  'Access-Control-Allow-Methods': 'GET, POST, PUT, DELETE, OPTIONS',
  'Access-Control-Allow-Headers':
    'authorization, access-control-allow-origin, connection-type, content-type',
  'Access-Control-Max-Age': '600',
};

const read = async (request: IncomingMessage): Promise<Incoming> => {
  const {pathname, searchParams} = new URL(request.url ?? '/', HERE);
  const [, slug = '', path = ''] = /^(?:\/s\/([^/]+))?\/*(.*)$/.exec(pathname) ?? [];
  const {authorization} = request.headers;
  const token = /^Bearer (.+)$/.exec(authorization ?? '')?.[1];
  const method = request.method ?? 'GET';
  const query = Object.fromEntries(searchParams);
  return {...(await readBody(request)), method, path, slug, query, token, authorization};
};

/** The client marks what it sends; uploads of the phone's own transfer client carry no mark. */
const checkMark = ({method}: Incoming, mark: string | string[] | undefined) => {
  if (mark !== undefined && mark !== (method === 'GET' ? '_read' : '_write')) {
    refuse(400, `Connection-Type ${String(mark)} does not fit ${method}`);
  }
};

/** Players move about only in films and sounds that a server also sends in parts. */
const partOf = ({bytes, ...reply}: Reply, range = ''): Reply & {range?: string} => {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(range) ?? [];
  if (!from || !(bytes instanceof Buffer) || Number(from) >= bytes.length) {
    return {...reply, bytes};
  }
  const part = bytes.subarray(Number(from), to ? Number(to) + 1 : undefined);
  const last = Number(from) + part.length - 1;
  return {...reply, status: 206, bytes: part, range: `bytes ${from}-${last}/${bytes.length}`};
};

type Place = {port?: number; host?: string};

/** Starts the server on a free port, or on the one given; only this machine reaches it without a `host`. */
export const startDemoSchool = async ({port = 0, host = '127.0.0.1'}: Place = {}) => {
  const desk = troubleDesk();
  let world = openWorld();

  const studentAt = ({school = 'greenvalley', user = 'student'}: Target) => {
    const place = world.schoolAt(school) ?? refuse(400, 'No such school');
    const account = place.accounts.find(({userName}) => userName === user);
    return {place, student: account?.students[0] ?? refuse(400, 'No such student')};
  };

  const controls = {
    /** The next requests to a path fail, or all of them until `endTrouble`. */
    trouble: (trouble: Trouble) => desk.add(trouble),
    endTrouble: desk.clear,
    /** Back to the first state: every sign-in, change and trouble is forgotten. */
    reset: () => {
      desk.clear();
      world = openWorld();
    },
    schools: () => world.schools,
    requests: () => world.requests,
    /** Tokens that reached another school, or came with another student's ids. */
    mixups: () => world.mixups,
    /** The school's clock follows that of the phone. */
    clock: (shown: string) => {
      const year = currentYear().id;
      setClock(shown);
      if (year !== currentYear().id) {
        world = openWorld(); // the students' records name their school year
      }
    },
    /** New mails arrive for a student; with the user "teacher" for her and for the school's office. */
    mail: ({school, user, ...mails}: NewMails & Target = {}) => {
      if (user === 'teacher') {
        receiveStaffMails(world.schoolAt(school ?? 'greenvalley')!, mails);
        return;
      }
      const target = studentAt({school, user});
      receiveMails(target.place, target.student, mails);
    },
    /** A student gets more homework, and the sample teacher has set as much more. */
    homework: ({school, user, count}: {count?: number} & Target = {}) => {
      const target = studentAt({school, user});
      setHomework(target.place, target.student, count);
      setAssignments(target.place, count);
    },
    /** The school publishes a report of the present year. */
    result: ({title, ...target}: {title?: string} & Target = {}) =>
      publishResult(studentAt(target).student, title),
    /** A student gets more achievements. */
    achievements: ({count, ...target}: {count?: number} & Target = {}) =>
      setAchievements(studentAt(target).student, count),
    /** The sample teacher gets, and gives, so many more tasks. */
    tasks: ({school = 'greenvalley', count}: {count?: number} & Target = {}) =>
      addTasks(world.schoolAt(school)!, count),
    /** A student's running tests get other times; a photo is approved, or waits. */
    changeQuiz: ({school, user, ...change}: QuizChange & Target) =>
      changeQuiz(studentAt({school, user}).student, change),
    /** So many parents came to the school, and as many others. */
    visitors: ({school = 'greenvalley', count = 1000}: {count?: number} & Target = {}) =>
      void Object.assign(visitorCounts(world.schoolAt(school)!), {parents: count, others: count}),
    /** Every mark that the school holds of the subjects in which its teacher enters them. */
    marks: ({school = 'greenvalley'}: Target = {}) => heldMarks(world.schoolAt(school)!),
    /** What the school holds of a student's tests. */
    quizzes: (target: Target = {}) => heldQuizzes(studentAt(target).student),
    /** The signatures under the consent forms of all children of `parent`, or of another account. */
    signatures: ({school = 'greenvalley', user = 'parent'}: Target = {}) =>
      world
        .schoolAt(school)
        ?.accounts.find(({userName}) => userName === user)
        ?.students.flatMap(signaturesOf) ?? [],
  };

  /** The same controls over HTTP, for browsers and people. */
  const control: Record<string, (fields: Record<string, unknown>) => unknown> = {
    'POST _demo/trouble': fields =>
      isTrouble(fields) ? controls.trouble(fields) : refuse(400, 'Name a path and a kind'),
    'DELETE _demo/trouble': controls.endTrouble,
    'POST _demo/reset': controls.reset,
    'POST _demo/clock': ({shown}) => controls.clock(String(shown)),
    'POST _demo/mail': controls.mail,
    'POST _demo/homework': controls.homework,
    'POST _demo/result': controls.result,
    'POST _demo/achievements': controls.achievements,
    'POST _demo/tasks': controls.tasks,
    'POST _demo/visitors': controls.visitors,
    'POST _demo/quiz': controls.changeQuiz,
    'GET _demo/quiz': () => controls.quizzes(),
    'GET _demo/marks': () => controls.marks(),
    'GET _demo/signatures': () => controls.signatures(),
    'GET _demo/requests': controls.requests,
    'DELETE _demo/requests': () => void world.requests.splice(0),
    'GET _demo/mixups': controls.mixups,
    'GET _demo/employee': ({role}) => employeeRecord(world.schools[0]!, role === 'Admin'),
  };

  const readFile = ({method, slug, path}: Incoming): Reply | undefined => {
    const upload = world.schoolAt(slug)?.uploads[Number(/^uploads\/(\d+)\//.exec(path)?.[1])];
    const file = upload ?? (path.startsWith('files/') ? readStored(path.slice(6)) : undefined);
    return file && method === 'GET' ? {status: 200, type: file.type, bytes: file.bytes} : undefined;
  };

  const answer = async (request: IncomingMessage): Promise<Reply | 'cut'> => {
    const incoming = await read(request);
    const {method, path} = incoming;
    if (path.startsWith('_demo/')) {
      const act = control[`${method} ${path}`] ?? refuse(404, 'There is no such control');
      return json(200, act({...incoming.query, ...incoming.fields}) ?? {});
    }
    const reply = world.take(incoming);
    const trouble = desk.next(path, Number(request.headers['content-length'] ?? 0));
    if (trouble?.ms ?? trouble?.kind === 'slow') {
      await wait(trouble?.ms ?? 3000, undefined, {ref: false});
    }
    /** Files and pages stay as they are, however the school writes its records. */
    const answered = (write?: (record: unknown) => unknown) =>
      readFile(incoming) ?? asReply(reply(), write);
    switch (trouble?.kind) {
      case 'cut':
        return 'cut';
      case 'lost':
        reply();
        return 'cut';
      case 'empty':
        return {status: 200};
      case 'status':
        return json(trouble.status ?? 500, {message: trouble.message ?? 'Server Error'});
      case 'tooLarge':
        return {status: 413, type: 'text/html', bytes: '<h1>413 Request Entity Too Large</h1>'};
      case 'refused':
        return json(200, {success: false, message: trouble.message ?? 'Not allowed today'});
      case 'emptyList':
        return answered(withoutLists);
      case 'sentences':
      case 'records':
      case 'gaps':
      case 'loose':
        return answered(record => written(record, trouble.kind));
      case 'nulls':
        return answered(withNulls);
    }
    checkMark(incoming, request.headers['connection-type']);
    return answered();
  };

  const send = (request: IncomingMessage, response: ServerResponse, reply: Reply) => {
    const scheme = request.headers['x-forwarded-proto'] ?? 'http';
    const origin = `${String(scheme)}://${request.headers.host ?? 'localhost'}`;
    const {status, type, bytes = '', range, location} = partOf(reply, request.headers.range);
    response.writeHead(status, {
      ...anyOrigin,
      ...(type ? {'Content-Type': type} : {}),
      ...(bytes instanceof Buffer ? {'Accept-Ranges': 'bytes'} : {}),
      ...(location ? {Location: location.replace(HERE, origin)} : {}),
      ...(range ? {'Content-Range': range} : {}),
    });
    response.end(typeof bytes === 'string' ? bytes.replaceAll(HERE, origin) : bytes);
  };

  const refusal = (error: unknown): Reply =>
    json(error instanceof Refusal ? error.status : 500, {
      message: String((error as Error).message),
    });

  // Some forms send long remarks in the address.
  const server = createServer({maxHeaderSize: 128 * 1024}, async (request, response) => {
    const reply =
      request.method === 'OPTIONS' ? {status: 204} : await answer(request).catch(refusal);
    if (reply === 'cut') {
      // A browser repeats a request whose kept connection closes in silence, but not after noise.
      request.socket.end('no answer\r\n\r\n');
    } else {
      send(request, response, reply);
    }
  });
  await new Promise<void>((resolve, reject) => {
    server.once('error', reject).listen(port, host, resolve);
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
    ...controls,
  };
};

type Target = {school?: string; user?: string};

export type DemoSchool = Awaited<ReturnType<typeof startDemoSchool>>;
