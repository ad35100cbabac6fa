import { useCallback } from 'react';
import { api } from '@/api/api';
import { useRecord } from '@/components/lists/useRecord';
import {
  NavigationHeaderAndFooterStatusChange,
  SetCurrentRouteIdentifier,
} from '@/navigation/NavigationFunctions';
import { useFocusEffect } from '@/navigation/router';
import { PersonalityReport } from './PersonalityReport';

const loadReport = async () =>
  new PersonalityReport(await api.personalityReport.get.MeReportPersonality());

/** The report for one of its pages, which have the whole window. */
export function useReport() {
  useFocusEffect(
    useCallback(() => {
      SetCurrentRouteIdentifier('PersonalityReport', '');
      NavigationHeaderAndFooterStatusChange('hideBoth', false);
    }, []),
  );
  return useRecord('me', loadReport);
}
