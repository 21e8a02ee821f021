/** The query by which the desktop tells the web workbench what its user wants. */
export const handOffFields = {
  subscribe: {
    flag: 'desktop_subscribe',
    source: 'subscribe_source',
    uidHash: 'subscribe_uid_hash',
  },
  quota: { flag: 'desktop_quota', uidHash: 'quota_uid_hash' },
} as const
