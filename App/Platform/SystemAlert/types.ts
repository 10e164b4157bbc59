export interface SystemAlertButton {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
}

export interface SystemAlertContent {
  title: string;
  message?: string;
  /** One to three. */
  buttons: SystemAlertButton[];
}

/** The system's own dialog, for the moments when ours cannot be drawn. */
export interface SystemAlert {
  show: (content: SystemAlertContent) => void;
}
