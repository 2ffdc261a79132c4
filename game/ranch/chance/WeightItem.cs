/*
 * Pairs an entry with a weight that counts only relative to the others.
 */
namespace GameModules.WeightedGenerator;

public readonly record struct WeightItem<T>(T Value, float Weight) where T : IWeightedEntry;
