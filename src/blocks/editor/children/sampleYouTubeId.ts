/** A film that may be shown to anybody. */
export const sampleYouTubeId = 'aqz-KE-bpKQ';
