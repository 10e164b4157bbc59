export interface RawOpenGraphTag {
  title?: string | null;
  description?: string | null;
  image?: string | null;
}
