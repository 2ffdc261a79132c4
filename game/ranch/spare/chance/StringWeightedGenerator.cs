/*
 * Binds the shared generator base to entries that hold a string.
 */
namespace GameModules.WeightedGenerator;

internal sealed class StringWeightedGenerator : WeightedGeneratorBase<StringWeightedEntry>;
