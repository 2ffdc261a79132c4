namespace GameCore.Gameplay.AI;

/// <summary>One of several places that a helper may go to.</summary>
public interface IPrioritized
{
    /// <summary>Smaller ones come first; among equals the one that is listed first.</summary>
    int Priority { get; }
}
