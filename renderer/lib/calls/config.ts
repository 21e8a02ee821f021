import type { LanguageOption, ServerConfig, UserConfig } from 'kivo-shared/api/config.ts'
import { noLoggedRequester, businessRequester } from '../requests/requesters.ts'
import { list, neededText, record, text } from './readers.ts'

const readOptions = list(record<LanguageOption>({ lc: neededText, l: text }))

/** A list of the configuration; nothing where it doesn't say, or can't be read. */
export function readLanguages(json: string | undefined): readonly LanguageOption[] | undefined {
  try {
    return json ? readOptions(JSON.parse(json)) : undefined
  } catch {
    return undefined
  }
}

export const getConfig = () => noLoggedRequester.get<ServerConfig | null>('/api/config/list')

export const getUserConfig = () => businessRequester.get<UserConfig>('/api/config/user')
