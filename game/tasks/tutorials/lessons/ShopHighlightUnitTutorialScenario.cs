namespace GameCore.Gameplay.Tasks;

/// <summary>Look at one thing in the shop.</summary>
public sealed class ShopHighlightUnitTutorialScenario : HighlightTutorialScenario<ShopHighlightUnitTutorialDecision>
{
    public required string UnitID { get; init; }

    /// <summary>How far below the shop's top it is shown.</summary>
    public float TopOffset { get; init; }
}
