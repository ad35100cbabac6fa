import { api } from '@/api/api';
import { useRecord } from '@/components/lists/useRecord';
import { useScreenInFront } from '@/navigation/useScreenInFront';
import { PersonalityReport } from './PersonalityReport';

const loadReport = async () =>
  new PersonalityReport(await api.personalityReport.get.MeReportPersonality());

/** The report for one of its pages, which have the whole window. */
export function useReport() {
  useScreenInFront('PersonalityReport', '', 'hideBoth', false);
  return useRecord('me', loadReport);
}
