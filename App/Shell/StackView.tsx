/** Phones draw a stack with their own screens and transitions. */
export { NativeStackView as StackView } from '@react-navigation/native-stack';
