namespace GameCore.Gameplay.Interactable;

/// <summary>A pump that sends water to the places around it, for as long as somebody stands there.</summary>
public interface IWaterPump
{
    string UniqueID { get; }

    InteractableArea InteractableArea { get; }

    /// <summary>A load of water has arrived.</summary>
    event Action? OnCompletePump;
}
