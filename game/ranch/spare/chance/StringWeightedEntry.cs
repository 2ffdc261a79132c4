/*
 * Fixes the generic weighted entry to a string, null included.
 */
namespace GameModules.WeightedGenerator;

internal sealed class StringWeightedEntry : WeightedEntry<string?>;
