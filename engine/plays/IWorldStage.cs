namespace Engine;

/// <summary>All that hands need to play: the game that runs now.</summary>
public interface IWorldStage
{
    /// <summary>Another one after each restart.</summary>
    World World { get; }
}
