import type { ServerConfig, UserConfig } from 'kivo-shared/api/config.ts'
import { noLoggedRequester, businessRequester } from '../requests/requesters.ts'

export const getConfig = () => noLoggedRequester.get<ServerConfig | null>('/api/config/list')

export const getUserConfig = () => businessRequester.get<UserConfig>('/api/config/user')
