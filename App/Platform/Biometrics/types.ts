export interface BiometricPrompt {
  title: string;
  description?: string;
  cancelLabel: string;
}

export interface Biometrics {
  /** "Touch ID", "Face ID" or "Biometrics"; `null` without a sensor or without an enrolled finger or face. */
  getSensorType: () => Promise<string | null>;
  /** Resolves when the person passed; rejects otherwise. The device passcode is not accepted instead. */
  authenticate: (prompt: BiometricPrompt) => Promise<void>;
}
