namespace GameModules.InteractableSystem;

public interface IMovableObject
{
    /// <summary>Moves under its own control right now.</summary>
    bool IsMoving { get; }
}
