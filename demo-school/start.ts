/*
 * Starts the demo school from the command line, on port 4000 unless told otherwise, and prints its
 * address or the reason why it could not start.
 */
import {parseArgs} from 'node:util';

import {startDemoSchool} from './server';

const {values} = parseArgs({
  options: {port: {type: 'string', default: '4000'}, host: {type: 'string'}},
});

startDemoSchool({port: Number(values.port), host: values.host}).then(
  ({url}) => console.log(`The demo school answers at ${url}`),
  (error: NodeJS.ErrnoException) => {
    console.error(
      error.code === 'EADDRINUSE'
        ? `Port ${values.port} is taken; choose another with --port`
        : error.message,
    );
    process.exitCode = 1;
  },
);
