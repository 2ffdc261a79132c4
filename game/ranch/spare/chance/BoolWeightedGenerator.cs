/*
 * Binds the shared generator base to entries that hold a bool.
 */
namespace GameModules.WeightedGenerator;

internal sealed class BoolWeightedGenerator : WeightedGeneratorBase<BoolWeightedEntry>;
