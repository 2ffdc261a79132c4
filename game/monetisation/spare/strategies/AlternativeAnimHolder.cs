namespace KestrumTemplates.RvPlacements;

/// <summary>The two ways in of a window that has one for a special occasion.</summary>
public sealed class AlternativeAnimHolder : Component
{
    public required IReadOnlyList<NarrativeUnit> PrimaryTweens { get; init; }
    public required IReadOnlyList<NarrativeUnit> AlternativeTweens { get; init; }

    public void Choose(Panel panel, bool isPrimary) => panel.SetTweens([.. isPrimary ? PrimaryTweens : AlternativeTweens]);
}
