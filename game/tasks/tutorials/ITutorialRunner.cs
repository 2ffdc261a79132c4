namespace GameCore.Gameplay.Tasks;

/// <summary>Plays one lesson at a time.</summary>
public interface ITutorialRunner : IDisposable
{
    void Initialize();

    /// <summary>False when another lesson is still playing; the call at the end then never comes.</summary>
    bool RunScenario(TutorialScenario scenario, Action? onComplete);
}
