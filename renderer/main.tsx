import './styles.css'
import { bootstrap } from './bootstrap.tsx'

void bootstrap()
