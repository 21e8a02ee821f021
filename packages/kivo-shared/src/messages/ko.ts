import type { RequestMessages } from './en.ts'

export const ko: RequestMessages = {
  kivo_fe_repo_config_error: '요청 설정 오류입니다.',
  kivo_fe_repo_network_error: '네트워크 오류입니다. 네트워크 상태를 확인하세요.',
  kivo_fe_repo_request_failed: '요청 실패: %@',
}
