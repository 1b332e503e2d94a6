import {render, screen, userEvent} from '@testing-library/react-native';
import {Pressable, Text} from 'react-native';

import {LinkText} from '@/components/text/LinkText';

import {ListCard} from './ListCard';

it('opens by a tap beside the buttons that it holds, and is no button around them', async () => {
  const taps: string[] = [];
  const open = () => taps.push('card');
  render(
    <ListCard
      hasButtons
      onPress={open}
      footer={
        <>
          <Text>26 Dec</Text>
          <LinkText text="File" role="button" onPress={() => taps.push('file')} />
        </>
      }
    >
      <Pressable role="button" onPress={open}>
        <Text>Title</Text>
      </Pressable>
      <Text>Description</Text>
    </ListCard>,
  );
  for (const text of ['Description', 'Title', '26 Dec', 'File']) {
    await userEvent.press(screen.getByText(text));
  }
  expect(taps).toEqual(['card', 'card', 'card', 'file']);
  expect(screen.getAllByRole('button')).toEqual([
    screen.getByRole('button', {name: 'Title'}),
    screen.getByRole('button', {name: 'File'}),
  ]);
});
