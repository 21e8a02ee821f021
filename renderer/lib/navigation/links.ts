// Addresses and query keys that several features share.

const links = KIVO_SETTINGS.links

/** Links that begin with this address lead a phone to its app store, and record where the user came from. */
const ONELINK_BASE_URL = links.mobileApps
export const DOWNLOAD_KIVO_QR_LINK = `${ONELINK_BASE_URL}/ios`
export const DOWNLOAD_KIVO_ANDROID_APP_LINK = `${ONELINK_BASE_URL}/android`

export const APPLE_DOWNLOAD_LINK = links.appleStore
export const ANDROID_DOWNLOAD_LINK = links.androidStore

/** Chapters of the tutorial centre. */
export const MEETING_TUTORIAL_SLUG = 'htmls/how_to_use_record_online_meeting.html'
export const MCP_TUTORIAL_SLUG = 'connect-kivo-with-your-ai-assistants-using-mcp'

export const MEETING_NEWBIE_GUIDE_VIDEO = `${links.downloads}/public/material/10001.mp4`

/** "1" on a note's address opens it in recording mode. */
export const RECORD_MODE_QUERY_KEY = 'record'
export const isRecordMode = (query: URLSearchParams) => query.get(RECORD_MODE_QUERY_KEY) === '1'

// On the web site's login page: where the user came from, and what to offer after signing in.
export const SELLING_SOURCE_QUERY_KEY = 'sellingSource'
export const PRICING_POSITION_QUERY_KEY = 'pos'
export const PRICING_TEAM_SEATS_QUERY_KEY = 'seats'
