namespace GameModules.WeightedGenerator;

public sealed class BoolWeightedGenerator : WeightedGeneratorBase<BoolWeightedEntry>;
