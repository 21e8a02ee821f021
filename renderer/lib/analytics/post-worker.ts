const ANSWER_MS = 30_000

/** Posts one body after the other and tells whether an answer came, whatever it was. */
self.onmessage = async ({ data }: MessageEvent<{ url: string; body: string }>) => {
  const request = fetch(data.url, {
    method: 'POST',
    mode: 'no-cors',
    body: data.body,
    signal: AbortSignal.timeout(ANSWER_MS),
  })
  self.postMessage(
    await request.then(
      () => true,
      () => false,
    ),
  )
}
