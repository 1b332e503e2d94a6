import {showDialog} from '@/platform/alert';

export const ShowAlert = (message: string) => showDialog({message});

/** Instead of a request, when the phone is offline. */
export const noNetworkAlert = () =>
  ShowAlert('Cannot connect to the server. Please check your internet conneciton');
