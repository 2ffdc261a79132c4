namespace GameCore.UI;

/// <summary>Cards side by side, always in the middle.</summary>
public sealed class HorizontalListLayoutGroup : AnimatedLayoutGroup
{
    public Component[] InitialElements { get; init; } = [];

    public void Add(IListLayoutElement card, Action? onComplete = null)
    {
        if (Elements.Contains(card))
        {
            onComplete?.Invoke();
            return;
        }
        if (!TakeNow(card, onComplete)) return;
        Elements.Add(card);
        var width = WidthOf(card);
        card.RectTransform.Position = SlotOf(Elements.Count - 1, width);
        var sequence = Arrival(card);
        for (var i = 0; i < Elements.Count - 1; i++) sequence.Insert(0, Elements[i].RectTransform.PositionTo(SlotOf(i, width), OffsetDuration));
        Finish(sequence, onComplete);
    }

    /// <summary>All in one movement, so that nobody takes the first for the only one. The row is empty before.</summary>
    public void Fill(params ReadOnlySpan<IListLayoutElement> cards)
    {
        foreach (var card in cards)
        {
            Take(card);
            Elements.Add(card);
        }
        var movement = World.Tweens.Sequence();
        for (var i = 0; i < cards.Length; i++)
        {
            cards[i].RectTransform.Position = SlotOf(i, WidthOf(cards[i]));
            movement.Insert(0, Arrival(cards[i]));
        }
        Finish(movement, onComplete: null);
    }

    public void Clear()
    {
        ToAdd.Clear();
        ToRemove.Clear();
        foreach (var card in Elements) card.HideImmediately();
        Elements.Clear();
        ForgetMovement();
    }

    protected override void OnStarted()
    {
        foreach (var one in InitialElements)
        {
            if (one is not IListLayoutElement card)
            {
                World.Log.Error($"{one.Object.Name} does not implement IListLayoutElement");
                continue;
            }
            Elements.Add(card);
            for (var i = 0; i < Elements.Count; i++) Elements[i].RectTransform.Position = SlotOf(i, WidthOf(card));
            card.Show();
        }
    }

    private protected override void RemoveWithMovement(IListLayoutElement card, Action? onComplete)
    {
        var width = WidthOf(card);
        Elements.Remove(card);
        var sequence = World.Tweens.Sequence().Pause(card.Hide()?.Length ?? 0);
        for (var i = 0; i < Elements.Count; i++) sequence.Insert(0, Elements[i].RectTransform.PositionTo(SlotOf(i, width), OffsetDuration));
        Finish(sequence, onComplete);
    }

    private protected override void ServeAdditions()
    {
        var (card, onComplete) = ToAdd[0];
        ToAdd.RemoveAt(0);
        Add(card, onComplete);
    }

    private static float WidthOf(IListLayoutElement card) => card.RectTransform.MeasureNow().X;

    private Vector2 SlotOf(int index, float width) => new((Spacing + width) * (index - (Elements.Count - 1) / 2f), 0);
}
