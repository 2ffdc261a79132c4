/*
 * Tells SelectorParameters which animator setter to use.
 */
namespace GameCore.GameModules.AnimationSystem;

internal enum SelectorParameterType { Float, Int, Bool, Trigger }
