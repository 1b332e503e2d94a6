/*
 * Checks that components under test render as on Android and that axios sends real HTTP requests
 * from them. One local server, shared by both tests, answers with the method, Authorization header
 * and body it received, so each test reads from the reply what was sent.
 */
import {createServer, type Server} from 'node:http';
import type {AddressInfo} from 'node:net';

import {render, screen, userEvent} from '@testing-library/react-native';
import axios from 'axios';
import {useState} from 'react';
import {Platform, Pressable, Text} from 'react-native';

let server: Server;
beforeAll(done => {
  // Port 0 lets the system pick a free one; `done` holds the tests back until it is known.
  server = createServer((request, response) => {
    let body = '';
    request.on('data', part => (body += part));
    request.on('end', () =>
      response
        .writeHead(200, {'content-type': 'application/json'})
        .end(
          JSON.stringify({message: `${request.method} ${request.headers.authorization} ${body}`}),
        ),
    );
  }).listen(0, '127.0.0.1', done);
});
// `void` drops the server that `close` returns: Jest rejects a hook that both takes `done` and
// returns something.
afterAll(done => void server.close(done));

const address = () => `http://127.0.0.1:${(server.address() as AddressInfo).port}/`;

function Asker() {
  const [answer, setAnswer] = useState('');
  const ask = async () => {
    const headers = {Authorization: 'Bearer t'};
    setAnswer((await axios.post(address(), {code: 'demo'}, {headers})).data.message);
  };
  return (
    <Pressable accessibilityRole="button" onPress={ask}>
      <Text>Ask {Platform.OS}</Text>
      <Text>{answer}</Text>
    </Pressable>
  );
}

it('lets a component under test talk to a server over HTTP', async () => {
  render(<Asker />);
  await userEvent.press(screen.getByRole('button', {name: /Ask android/}));
  expect(await screen.findByText('POST Bearer t {"code":"demo"}')).toBeTruthy();
});

it('uploads a form', async () => {
  const form = new FormData();
  form.append('title', 'Sick note');
  form.append('file', new Blob(['pdf bytes']), 'note.pdf');
  const {data} = await axios.post(address(), form);
  // `[^]+` also matches line breaks, which separate the form's parts.
  expect(data.message).toMatch(/name="title"\s+Sick note[^]+filename="note.pdf"[^]+pdf bytes/);
});
