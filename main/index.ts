import { app } from 'electron'

app.setName('Kivo')
