namespace GameCore.Gameplay.Tasks;

/// <summary>A lesson that puts a light on one control until it is used.</summary>
public abstract class HighlightTutorialScenario : TutorialScenario
{
    public UnmaskSettings UnmaskSettings { get; set; } = new() { WithHand = true };
}
