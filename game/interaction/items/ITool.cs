namespace GameModules.InteractableSystem.Stacking;

/// <summary>An item that is held in one hand.</summary>
public interface ITool : IItem
{
    Limb Hand { get; }
}
