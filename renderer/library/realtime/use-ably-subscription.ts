import type { InboundMessage } from 'ably'
import { useEffect, useEffectEvent } from 'react'
import { useAblyClient } from './ably-provider.tsx'
import type { AblyEvents } from './channels.ts'

/** Hears one kind of event on a channel, as long as there are a client and a channel. */
export function useAblySubscription(
  channelName: string,
  eventName: AblyEvents,
  callback: (message: InboundMessage) => void,
): void {
  const client = useAblyClient()
  const onMessage = useEffectEvent(callback)

  useEffect(() => {
    if (!client || !channelName) return undefined
    const channel = client.channels.get(channelName)
    const listener = (message: InboundMessage) => onMessage(message)
    // The client itself tries again; without the channel nothing is heard.
    channel.subscribe(eventName, listener).catch(() => {})
    return () => channel.unsubscribe(eventName, listener)
  }, [client, channelName, eventName])
}
