namespace GameModules.InteractableSystem;

/// <summary>Something to be seen before that happens for which one has come.</summary>
public interface IPrelude
{
    /// <param name="area">Who leaves it in the first moment is not held.</param>
    /// <param name="then">What one has come for.</param>
    void Begin(InteractableArea area, Action then);
}
