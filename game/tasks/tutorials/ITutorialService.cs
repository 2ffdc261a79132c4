namespace GameCore.Gameplay.Tasks;

/// <summary>Remembers which lessons the player has had.</summary>
public interface ITutorialService
{
    void Initialize();

    void CompleteScenario(TutorialScenario scenario);

    bool IsCompletedScenario(TutorialScenario scenario);

    /// <summary>He would rather go on. That does not count as had before the second time.</summary>
    void PutOff(TutorialScenario scenario);

    /// <summary>It is to come back.</summary>
    bool IsPutOff(TutorialScenario scenario);
}
