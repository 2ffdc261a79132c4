namespace GameCore.Gameplay;

/// <summary>The story, as the rider sees it.</summary>
public interface ISendsRider
{
    /// <summary>What the arrow shows him now, if he is sent anywhere.</summary>
    SceneObject? Goal { get; }

    /// <summary>It has been told. What may still be wished for hurries nobody.</summary>
    bool IsOver { get; }
}
