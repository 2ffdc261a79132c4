/*
 * Fixes the generic weighted entry to bool, for BoolWeightedGenerator to use.
 */
namespace GameModules.WeightedGenerator;

internal sealed class BoolWeightedEntry : WeightedEntry<bool>;
