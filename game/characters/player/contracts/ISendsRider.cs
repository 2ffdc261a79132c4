namespace GameCore.Gameplay;

/// <summary>The story, as the rider sees it.</summary>
public interface ISendsRider
{
    /// <summary>What the arrow shows him now, if he is sent anywhere.</summary>
    SceneObject? Goal { get; }

    /// <summary>All that it wished for has come true, and nobody is sent anywhere.</summary>
    bool IsOver { get; }
}
