/*
 * Shows the shared illustration message with the contents of `messages.failed`.
 */
import {IllustrationMessage} from '@/components/states/IllustrationMessage';
import {messages} from '@/components/states/messages';

export default function SomethingWentWrong() {
  return <IllustrationMessage {...messages.failed} />;
}
