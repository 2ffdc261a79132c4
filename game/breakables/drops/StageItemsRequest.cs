namespace GameModules.BreakableSystem;

/// <summary>What drops when a thing leaves one of its stages; 0 is the whole one.</summary>
public sealed record StageItemsRequest(int StageNumber, StageResource StageResource);
