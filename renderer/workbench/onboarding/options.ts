import { CareerTypeEnum } from 'kivo-shared/account-enums.ts'

export const roleOptions = [
  {
    id: 'sales',
    careerType: CareerTypeEnum.BUSINESS_SALES_PM,
    icon: '💼',
    label: 'kivo_dashboard_0_1_0_role_sales_service',
    description: 'kivo_dashboard_0_1_0_role_sales_service_description',
  },
  {
    id: 'medical',
    careerType: CareerTypeEnum.MEDICAL,
    icon: '🩺',
    label: 'kivo_dashboard_0_1_0_role_medical_health',
    description: 'kivo_dashboard_0_1_0_role_medical_health_description',
  },
  {
    id: 'project',
    careerType: CareerTypeEnum.BUSINESS_SALES_PM,
    icon: '📋',
    label: 'kivo_dashboard_0_1_0_role_project_management',
    description: 'kivo_dashboard_0_1_0_role_project_management_description',
  },
  {
    id: 'lectures',
    careerType: CareerTypeEnum.STUDY,
    icon: '📖',
    label: 'kivo_dashboard_0_1_0_role_lectures_classes',
    description: 'kivo_dashboard_0_1_0_role_lectures_classes_description',
  },
  {
    id: 'church',
    careerType: CareerTypeEnum.RELIGION,
    icon: '🙏',
    label: 'kivo_dashboard_0_1_0_role_sermons_church',
    description: 'kivo_dashboard_0_1_0_role_sermons_church_description',
  },
  {
    id: 'education',
    careerType: CareerTypeEnum.EDUCATION_TRAINING,
    icon: '🎓',
    label: 'kivo_dashboard_0_1_0_role_education',
    description: 'kivo_dashboard_0_1_0_role_education_description',
  },
  {
    id: 'finance',
    careerType: CareerTypeEnum.FINANCE_ACCOUNTING,
    icon: '💰',
    label: 'kivo_dashboard_0_1_0_role_finance_accounting',
    description: 'kivo_dashboard_0_1_0_role_finance_accounting_description',
  },
  {
    id: 'manufacturing',
    careerType: CareerTypeEnum.MANUFACTURING_SUPPLY_CHAIN,
    icon: '🔧',
    label: 'kivo_dashboard_0_1_0_role_manufacturing',
    description: 'kivo_dashboard_0_1_0_role_manufacturing_description',
  },
  {
    id: 'realEstate',
    careerType: CareerTypeEnum.REAL_ESTATE_CONSTRUCTION,
    icon: '🏠',
    label: 'kivo_dashboard_0_1_0_role_real_estate',
    description: 'kivo_dashboard_0_1_0_role_real_estate_description',
  },
  {
    id: 'other',
    careerType: CareerTypeEnum.GENERAL,
    icon: '✏️',
    label: 'kivo_dashboard_0_1_0_role_other',
    description: 'kivo_dashboard_0_1_0_role_other_description',
  },
] as const

export const featureOptions = [
  {
    id: 'meeting',
    icon: '🎥',
    label: 'kivo_dashboard_0_1_0_feature_meeting_recorder',
    description: 'kivo_dashboard_0_1_0_feature_meeting_recorder_description',
  },
  {
    id: 'youtube',
    icon: '▶️',
    label: 'kivo_dashboard_0_1_0_feature_youtube_summarizer',
    description: 'kivo_dashboard_0_1_0_feature_youtube_summarizer_description',
  },
  {
    id: 'audio',
    icon: '🎙️',
    label: 'kivo_dashboard_0_1_0_feature_audio_transcription',
    description: 'kivo_dashboard_0_1_0_feature_audio_transcription_description',
  },
  {
    id: 'document',
    icon: '📄',
    label: 'kivo_dashboard_0_1_0_feature_document_to_notes',
    description: 'kivo_dashboard_0_1_0_feature_document_to_notes_description',
  },
  {
    id: 'summary',
    icon: '✨',
    label: 'kivo_dashboard_0_1_0_feature_ai_meeting_summary',
    description: 'kivo_dashboard_0_1_0_feature_ai_meeting_summary_description',
  },
  {
    id: 'translate',
    icon: '🌐',
    label: 'kivo_dashboard_0_1_0_feature_voice_translator',
    description: 'kivo_dashboard_0_1_0_feature_voice_translator_description',
  },
  {
    id: 'other',
    icon: '✏️',
    label: 'kivo_dashboard_0_1_0_feature_other',
    description: 'kivo_dashboard_0_1_0_feature_other_description',
  },
] as const
