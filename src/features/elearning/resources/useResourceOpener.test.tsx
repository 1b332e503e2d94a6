/*
 * Checks what a tap does when a document or sound has no stored file: it opens the plain address
 * if there is one, and otherwise says what is missing. The real hook runs, with the toast, the
 * dialog and `Linking` replaced.
 */
import {renderHook} from '@testing-library/react-native';
import {act} from 'react';
import {Linking} from 'react-native';

import type {NamedResource} from '@/contract/elearning';
import {showDialog} from '@/platform/alert';
import {showToast} from '@/platform/toast';

import {useResourceOpener} from './useResourceOpener';

jest.mock('@/platform/alert', () => ({showDialog: jest.fn()}));
jest.mock('@/platform/toast', () => ({showToast: jest.fn()}));

/**
 * Written without a scheme, so the expected address also shows that the opener completes it.
 */
const url = 'school.example/library';
const address = 'https://school.example/library';

// A stored file with a name but no address counts as none, as the second case shows.
test.each<[Partial<NamedResource>, boolean, string]>([
  [{type: 'document', document_path: '{}', url}, false, address],
  [{type: 'document', document_path: '{"filename": "a.pdf"}', url}, true, address],
  [{type: 'document', document_path: '{}'}, false, 'This document has no file.'],
  [{type: 'audio', audio_file_path: '', url}, false, address],
  [{type: 'audio', url}, true, address],
  [{type: 'audio', url: ''}, true, 'File not attached'],
])('without a file %j opens, for the staff %s: %s', async (resource, isStaff, expected) => {
  // The mocks are shared by all cases; calls left from an earlier one would join the list below.
  jest.clearAllMocks();
  const opened = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const {result} = renderHook(() => useResourceOpener(isStaff));
  await act(async () => result.current.openResource({name: 'Poem', ...resource} as NamedResource));
  // All three outlets are gathered into one list, so a case also fails when a second message or
  // address appears.
  expect([
    ...opened.mock.calls.map(([each]) => each),
    ...jest.mocked(showToast).mock.calls.map(([{text}]) => text),
    ...jest.mocked(showDialog).mock.calls.map(([{message}]) => message),
  ]).toEqual([expected]);
});
