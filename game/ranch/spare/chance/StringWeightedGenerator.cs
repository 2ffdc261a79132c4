namespace GameModules.WeightedGenerator;

public sealed class StringWeightedGenerator : WeightedGeneratorBase<StringWeightedEntry>;
