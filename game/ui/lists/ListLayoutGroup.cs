namespace GameCore.UI;

/// <summary>Cards one below the other.</summary>
public sealed class ListLayoutGroup : AnimatedLayoutGroup
{
    public float TopPadding { get; init; }

    public void Add(IListLayoutElement card, Action? onComplete = null)
    {
        if (!TakeNow(card, onComplete)) return;
        Elements.Add(card);
        card.RectTransform.Position = SlotOf(card, Elements.Count - 1);
        card.Show();
        onComplete?.Invoke();
    }

    public void InsertAt(int index, IListLayoutElement card, Action? onComplete = null)
    {
        if (IsMoving)
        {
            Add(card, onComplete);
            return;
        }
        Take(card);
        index = Math.Clamp(index, 0, Elements.Count);
        Elements.Insert(index, card);
        card.RectTransform.Position = SlotOf(card, index);
        var sequence = Arrival(card);
        for (var i = index + 1; i < Elements.Count; i++) sequence.Insert(0, Elements[i].RectTransform.PositionTo(SlotOf(Elements[i], i), OffsetDuration));
        Finish(sequence, onComplete);
    }

    private protected override void RemoveWithMovement(IListLayoutElement card, Action? onComplete)
    {
        var index = Elements.IndexOf(card);
        var sequence = World.Tweens.Sequence();
        if (card.Hide() is { } hide) sequence.Append(hide);
        for (var i = index + 1; i < Elements.Count; i++)
        {
            var (lower, upper) = (Elements[i], Elements[i - 1]);
            lower.SwapWith(upper, applyImmediately: false);
            sequence.Append(lower.ScaleIn()).Join(lower.RectTransform.PositionTo(upper.RectTransform.Position, OffsetDuration))
                .Append(lower.ScaleOut()).Call(lower, static lower => lower.ApplyChanges());
        }
        Elements.RemoveAt(index);
        Finish(sequence, onComplete);
    }

    private protected override void ServeAdditions()
    {
        (IListLayoutElement, Action?)[] waiting = [.. ToAdd];
        ToAdd.Clear();
        foreach (var (card, onComplete) in waiting) Add(card, onComplete);
    }

    private Vector2 SlotOf(IListLayoutElement card, int index) => new(0, -TopPadding - (card.RectTransform.MeasureNow().Y + Spacing) * index);
}
