import type {Sent} from '../../src/contract/kinds';
import type {lookupReply} from '../../src/contract/school';
import {lookups} from '../data/schools';
import {endpoints} from '../endpoints/all';
import {done, required} from './endpoints';
import {refuse, type Body} from './request';
import {openSchools, type School, type Session, type Student} from './schools';

/** A request as it came; `slug` is the start of its school's address, empty for the lookup server. */
export type Incoming = Body & {
  method: string;
  path: string;
  slug: string;
  query: Record<string, string>;
  token?: string;
  /** what a gateway asks for in place of a token */
  authorization?: string;
};

/** A request as a test may ask about it: no token, no password. */
type SeenRequest = {
  method: string;
  path: string;
  school: string;
  /** the account whose token it carried */
  account?: string;
  query: Record<string, string>;
  /** the names of fields and files in the order in which they came */
  names: string[];
  fields: Record<string, unknown>;
  files: {field: string; filename: string; type: string; size: number}[];
};

/** A token that reached another school than its own, or that came with another student's id. */
type Mixup = {method: string; path: string; school: string; tokenOf: string};

const longestLog = 2000;
const isSecret = (name: string) => /password/i.test(name);

/** The one request that names another child on purpose. */
const switchesChild = 'GET api/mobile/siblingStudentData';

/** All schools with everything that happened since the start or the last reset. */
export const openWorld = () => {
  const schools = openSchools();
  const requests: SeenRequest[] = [];
  const mixups: Mixup[] = [];

  const schoolAt = (slug: string) => schools.find(({facts}) => facts.slug === slug);

  const findSchools = (fields: Record<string, unknown>): Sent<typeof lookupReply> => {
    const text = required(fields, 'school_group_id' in fields ? 'school_group_id' : 'school_code');
    const wanted = text
      .trim()
      .toLowerCase()
      .replace(/^https?:\/\/|\/$/g, '');
    const by = fields.type === undefined ? 'code' : 'link';
    const match = lookups.find(each => wanted && each[by] === wanted);
    const found = schools.filter(({facts}) => match && facts.slug.startsWith(match.slugs));
    return {...done, data: {domains: found.map(({record}) => record)}};
  };

  const remember = ({method, path, slug}: Incoming, tokenOf: string) => {
    mixups.push({method, path, school: slug, tokenOf});
  };

  /** The session of the request's token, if it is one of this school. */
  const sessionOf = (incoming: Incoming): Session | undefined => {
    const {token, slug} = incoming;
    const home = token ? schools.find(({sessions}) => sessions.has(token)) : undefined;
    if (home && home.facts.slug !== slug) {
      remember(incoming, home.facts.slug);
      return undefined;
    }
    return home?.sessions.get(token!);
  };

  const checkOwnIds = (incoming: Incoming, student: Student) => {
    const given = {...incoming.query, ...incoming.fields};
    const strange = (['studentid', 'studentprofileid'] as const).some(
      name => given[name] && String(given[name]) !== String(student[name]),
    );
    if (strange && `${incoming.method} ${incoming.path}` !== switchesChild) {
      remember(incoming, `${incoming.slug} student ${student.studentid}`);
      refuse(403, 'This is another student');
    }
  };

  const answerSchool = (school: School, incoming: Incoming, session?: Session): unknown => {
    const key = `${incoming.method} ${incoming.path}`;
    const call = {...incoming, school};
    const open = endpoints.open[key];
    const forStudent = endpoints.student[key] ?? endpoints.shared[key];
    const forStaff = endpoints.staff[key] ?? endpoints.shared[key];
    if (open) {
      return open(call);
    }
    if (!forStudent && !forStaff) {
      return refuse(404, `There is no ${key}`);
    }
    if (!session || session.ended) {
      return refuse(401, 'Unauthenticated.');
    }
    const {student} = session;
    if (!student) {
      const employee = school.teachers[0]!;
      return forStaff ? forStaff({...call, session, employee}) : refuse(403, 'For students only');
    }
    checkOwnIds(incoming, student);
    return forStudent ? forStudent({...call, session, student}) : refuse(403, 'For staff only');
  };

  return {
    schools,
    requests,
    mixups,
    schoolAt,
    /** Notes the request and returns the step that answers it. */
    take: (incoming: Incoming) => {
      const {method, path, slug, query, names, fields, files} = incoming;
      const session = sessionOf(incoming);
      requests.push({
        ...{method, path, school: slug, account: session?.account.userName, query, names},
        fields: Object.fromEntries(Object.entries(fields).filter(([name]) => !isSecret(name))),
        files: files.map(({bytes, ...file}) => ({...file, size: bytes.length})),
      });
      requests.splice(0, requests.length - longestLog);
      const outside = endpoints.outside[path] ?? endpoints.outside[path.split('/')[0]!];
      if (!slug && outside) {
        const {authorization} = incoming;
        return () => outside({schools, path, query, authorization, fields: fields as typeof query});
      }
      return () =>
        !slug && `${method} ${path}` === 'POST api/schools'
          ? findSchools(fields)
          : answerSchool(schoolAt(slug) ?? refuse(404, 'No school is here'), incoming, session);
    },
  };
};
