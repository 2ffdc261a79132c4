namespace GameModules.BreakableSystem;

/// <summary>The looks of a thing, from whole to nearly gone. One of them holds for 100 percent.</summary>
public sealed record DestructionSequenceData(IReadOnlyList<DestructionLevel> LevelOfDestruction);
