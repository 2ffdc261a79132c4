namespace GameCore.Gameplay.Tasks;

/// <summary>Remembers which lessons the player has had.</summary>
public interface ITutorialService
{
    void Initialize();

    void CompleteScenario(TutorialScenario scenario);

    bool IsCompletedScenario(TutorialScenario scenario);
}
