namespace GameModules.InteractableSystem;

/// <summary>Somebody who waits for an item.</summary>
public interface IRequestDestination
{
    /// <summary>Where the way shown to the rider ends.</summary>
    SceneObject FocusPoint { get; }
}
