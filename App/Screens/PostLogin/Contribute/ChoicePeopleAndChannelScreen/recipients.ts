import type { ContributeChannel, SuggestedUser } from 'App/Mappers/Contribute/records';

export type Recipient = ContributeChannel | SuggestedUser;

/** A channel and a person may have the same id. */
export const toRecipientKey = ({ id, type }: Recipient) => `${id}-${type}`;

export const toRecipientName = (recipient: Recipient) =>
  recipient.type === 'CHANNEL' ? recipient.name : recipient.username;

export const isAmong = (selected: readonly Recipient[], recipient: Recipient) =>
  selected.some((other) => toRecipientKey(other) === toRecipientKey(recipient));

export const getSelectedChannelsAndUsers = (selected: readonly Recipient[]) => ({
  channels: selected.filter(({ type }) => type === 'CHANNEL').map(({ id }) => id),
  users: selected.filter(({ type }) => type === 'USER').map(({ id }) => id),
});
