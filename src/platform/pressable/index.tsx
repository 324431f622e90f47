/*
 * Uses the library's own pressable, which applies `hitSlop` on a phone.
 */
import { Pressable as Area } from 'react-native';
import type { PressableArea } from './contract';

export const Pressable: PressableArea = Area;
