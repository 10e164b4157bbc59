export interface CrashReports {
  setAttributes: (attributes: Record<string, string>) => void;
  setUserId: (userId: string) => void;
  recordError: (error: unknown) => void;
}
