namespace GameModules.InteractableSystem.Stacking;

/// <summary>Between which two holders items move. It can be changed, so that the same steps serve one visitor after the other.</summary>
public sealed class ItemRoute
{
    public IItemHolder From { get; set; } = null!;
    public IItemHolder To { get; set; } = null!;
}
