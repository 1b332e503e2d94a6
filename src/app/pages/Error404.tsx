/*
 * Shows the shared illustration message with the contents of `messages.missing`.
 */
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {messages} from '@/components/states/messages';

export default function Error404() {
  return <IllustrationMessage {...messages.missing} />;
}
