namespace GameModules.BreakableSystem;

/// <summary>Something small that is shown above a thing for a while.</summary>
public interface IBreakableItemUI;
