namespace GameCore.Gameplay.Tasks;

/// <summary>Plays one lesson at a time.</summary>
public interface ITutorialRunner : IDisposable
{
    /// <summary>A comic is being read, or about to come.</summary>
    bool IsTelling { get; }

    /// <summary>A lesson plays, or waits for its screen.</summary>
    bool IsTeaching { get; }

    /// <summary>What plays may wait until it is needed.</summary>
    bool IsHinting { get; }

    void Initialize();

    /// <summary>Ends the lesson that plays or still waits for its screen. It does not count as had.</summary>
    void GiveUp();

    /// <summary>Puts off the lesson that plays, and the next one follows.</summary>
    void Skip();

    /// <summary>False when another lesson is still playing; the call at the end then never comes.</summary>
    bool RunScenario(TutorialScenario scenario, Action? onComplete);
}
