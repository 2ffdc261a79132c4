namespace GameModules.BreakableSystem;

/// <summary>A group by its id, under which it is stored and named by missions.</summary>
public sealed record BreakableGroupData(string UniqueID);
