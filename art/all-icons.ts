// The icons of all screens after the first one.
import { ICONS } from 'virtual:icons';
import { addIcons } from './icons';

addIcons(ICONS);
