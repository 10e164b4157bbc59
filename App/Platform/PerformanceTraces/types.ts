export interface PerformanceTrace {
  setAttribute: (name: string, value: string) => void;
  stop: () => void;
}

export interface PerformanceTraces {
  start: (name: string) => PerformanceTrace;
}
