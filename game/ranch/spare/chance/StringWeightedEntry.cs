namespace GameModules.WeightedGenerator;

public sealed class StringWeightedEntry : WeightedEntry<string?>;
