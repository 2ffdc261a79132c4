/*
 * Carries the comic to show and has the factory build the decision that plays it, passing itself
 * along.
 */
namespace GameCore.Gameplay.Tasks;

/// <summary>Tells a part of the story.</summary>
public sealed class PlayComicTutorialScenario : TutorialScenario
{
    public required ComicData Comic { get; init; }

    public override ITutorialDecision CreateDecision(TutorialDecisionFactory factory) => factory.CreateTarget<PlayComicTutorialDecision>(this);
}
