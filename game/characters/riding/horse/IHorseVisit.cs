namespace GameCore.Gameplay.AI;

/// <summary>Somewhere nice for the player's horse to go by itself.</summary>
public interface IHorseVisit
{
    /// <summary>Where it stands, and which way it looks.</summary>
    SceneObject Spot { get; }

    /// <summary>Seconds that it waits for the player to leave that spot. After that it is well where it is.</summary>
    float Patience { get; }

    /// <summary>It has been there before, and can come back at any time.</summary>
    bool IsAgain { get; }

    /// <summary>It may go again.</summary>
    bool IsOver { get; }

    /// <summary>It has come.</summary>
    void Begin();

    /// <summary>It leaves, perhaps in the middle, or before it has come.</summary>
    void End();
}
