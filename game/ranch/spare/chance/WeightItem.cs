/*
 * Pairs an entry with its weight; pairs are equal when both parts are.
 */
namespace GameModules.WeightedGenerator;

internal readonly record struct WeightItem<T>(T Value, float Weight) where T : IWeightedEntry;
