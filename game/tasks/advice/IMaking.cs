namespace GameCore.Gameplay.Tasks;

/// <summary>What the rider can do about a source that does not simply fill up.</summary>
internal interface IMaking
{
    /// <summary>More is about to come by itself.</summary>
    bool IsRunning { get; }

    /// <summary>The rider has in his arms what it is made of, and there is room for that.</summary>
    bool IsLoaded { get; }

    /// <summary>He brings it there then, however much more of it has come to lie where he has fetched it.</summary>
    SceneObject? Delivery { get; }

    /// <summary>Nothing while the source has enough.</summary>
    SceneObject? GetNextStop();
}
