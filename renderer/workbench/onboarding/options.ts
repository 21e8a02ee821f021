import { CareerTypeEnum } from 'kivo-shared/account-enums.ts'

/** What newcomers work on. */
export const roleOptions = [
  {
    id: 'sales',
    careerType: CareerTypeEnum.BUSINESS_SALES_PM,
    icon: '💼',
    label: 'kivo_dashboard_0_1_0_role_sales_service',
  },
  {
    id: 'medical',
    careerType: CareerTypeEnum.MEDICAL,
    icon: '🩺',
    label: 'kivo_dashboard_0_1_0_role_medical_health',
  },
  {
    id: 'project',
    careerType: CareerTypeEnum.BUSINESS_SALES_PM,
    icon: '📋',
    label: 'kivo_dashboard_0_1_0_role_project_management',
  },
  {
    id: 'lectures',
    careerType: CareerTypeEnum.STUDY,
    icon: '📖',
    label: 'kivo_dashboard_0_1_0_role_lectures_classes',
  },
  {
    id: 'church',
    careerType: CareerTypeEnum.RELIGION,
    icon: '🙏',
    label: 'kivo_dashboard_0_1_0_role_sermons_church',
  },
  {
    id: 'education',
    careerType: CareerTypeEnum.EDUCATION_TRAINING,
    icon: '🎓',
    label: 'kivo_dashboard_0_1_0_role_education',
  },
  {
    id: 'finance',
    careerType: CareerTypeEnum.FINANCE_ACCOUNTING,
    icon: '💰',
    label: 'kivo_dashboard_0_1_0_role_finance_accounting',
  },
  {
    id: 'manufacturing',
    careerType: CareerTypeEnum.MANUFACTURING_SUPPLY_CHAIN,
    icon: '🔧',
    label: 'kivo_dashboard_0_1_0_role_manufacturing',
  },
  {
    id: 'realEstate',
    careerType: CareerTypeEnum.REAL_ESTATE_CONSTRUCTION,
    icon: '🏠',
    label: 'kivo_dashboard_0_1_0_role_real_estate',
  },
  {
    id: 'other',
    careerType: CareerTypeEnum.GENERAL,
    icon: '✏️',
    label: 'kivo_dashboard_0_1_0_role_other',
  },
] as const

/** What they may want to try. */
export const featureOptions = [
  { id: 'meeting', icon: '🎥', label: 'kivo_dashboard_0_1_0_feature_meeting_recorder' },
  { id: 'youtube', icon: '▶️', label: 'kivo_dashboard_0_1_0_feature_youtube_summarizer' },
  { id: 'audio', icon: '🎙️', label: 'kivo_dashboard_0_1_0_feature_audio_transcription' },
  { id: 'document', icon: '📄', label: 'kivo_dashboard_0_1_0_feature_document_to_notes' },
  { id: 'summary', icon: '✨', label: 'kivo_dashboard_0_1_0_feature_ai_meeting_summary' },
  { id: 'translate', icon: '🌐', label: 'kivo_dashboard_0_1_0_feature_voice_translator' },
  { id: 'other', icon: '✏️', label: 'kivo_dashboard_0_1_0_feature_other' },
] as const
