namespace GameCore.UI;

/// <summary>The place of one parent: a card with the horse alive on it, which covers an empty frame.</summary>
public sealed class ParentSlotUI : Component
{
    public required HorseStableCellUI Cell { get; init; }
    public required HorsePreviewUI Preview { get; init; }

    /// <summary>The frame that the card covers.</summary>
    public required BaseButtonUI EmptyButton { get; init; }

    public float StartScale { get; init; } = 0.7f;
    public float ScaleDuration { get; init; } = 0.3f;
    public Easing ScaleEase { get; init; } = Ease.OutBack;

    public HorseSaveData? Horse { get; private set; }

    public void Fill(HorseSaveData horse)
    {
        Horse = horse;
        Cell.Object.Active = true;
        Cell.Bind(horse);
        Cell.Object.StopTweens();
        Cell.Object.ScaleTo(1, ScaleDuration).From(new Vector3(StartScale)).With(ScaleEase);
        Preview.Show(horse);
    }

    public void Empty()
    {
        Horse = null;
        Preview.Clear();
        Cell.Object.Active = false;
    }
}
