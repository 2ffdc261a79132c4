namespace GameModules.WeightedGenerator;

public sealed class BoolWeightedEntry : WeightedEntry<bool>;
