import { useCountryConfig } from '@qv/core';

/** Absent until the host has answered, and in a country without the programme. */
export const useRegistrationUrl = () => useCountryConfig().lumenoRegistrationUrl;
