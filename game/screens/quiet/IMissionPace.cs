namespace GameCore.UI;

/// <summary>How far the mission in play leaves the player time for anything else.</summary>
public interface IMissionPace
{
    /// <summary>He is to do something for the first time.</summary>
    bool IsFirstTime { get; }

    /// <summary>He has all that its price asks.</summary>
    bool IsAboutToPay { get; }

    /// <summary>
    /// What it asks for lies there until he comes, so he waits for nothing: neither for coins nor guests, planks or a foal. Nor has he begun.
    /// </summary>
    bool IsWaitingForHim { get; }

    /// <summary>It is done: something new stands there, or lies open.</summary>
    event Action? OnEnded;
}
