namespace GameCore.UI;

/// <summary>A tick for each stage that a foal has left behind, and the name of the one in which it is.</summary>
public sealed class BreedingStageUI : BreedingPanelUI
{
    public required IReadOnlyList<StageNode> Toggles { get; init; }
    public required Text StageText { get; init; }
    public string StageTextFormat { get; init; } = "Stage : {0}";
    public string CompletedText { get; init; } = "Complete";

    public void Setup(GrownStage current)
    {
        foreach (var node in Toggles)
        {
            if (node.Stage < current) node.ToggleElement.CheckImmediately();
            else node.ToggleElement.Uncheck();
        }
        StartStage(GrownStage.None, current);
    }

    /// <summary>Stages that were passed in between get their ticks as well.</summary>
    public void StartStage(GrownStage completed, GrownStage stage)
    {
        foreach (var node in Toggles)
        {
            if (completed != GrownStage.None && node.Stage >= completed && node.Stage < stage) node.ToggleElement.Check();
            if (node.Stage == stage) ChangeStageText(string.Format(StageTextFormat, node.Title));
        }
    }

    public void Complete() => ChangeStageText(CompletedText);

    public void ChangeStageText(string text) => StageText.Value = text;

    public sealed record StageNode(GrownStage Stage, string Title, BreedingStageToggleElementUI ToggleElement);
}
