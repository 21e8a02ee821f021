import { contextBridge } from 'electron'

contextBridge.exposeInMainWorld('kivoDesktop', {})
