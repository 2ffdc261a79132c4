namespace GameCore.UI;

/// <summary>Cards in a line, one movement at a time. What is asked for meanwhile waits, and removals come first.</summary>
public abstract class AnimatedLayoutGroup : Component
{
    private protected readonly List<IListLayoutElement> Elements = [];
    private protected readonly List<(IListLayoutElement Card, Action? OnComplete)> ToAdd = [], ToRemove = [];
    private Tween _movement;
    private Action<IListLayoutElement>? _showIfListed;

    public float Spacing { get; init; } = 10;

    /// <summary>Of each slide.</summary>
    public float OffsetDuration { get; init; } = 0.25f;

    public IReadOnlyList<IListLayoutElement> Cards => Elements;

    public Rectangle ContentRect => Object.Rectangle;

    private protected bool IsMoving => _movement.IsRunning;

    public void Remove(IListLayoutElement card, Action? onComplete = null)
    {
        if (ToAdd.FindIndex(card, static (waiting, card) => waiting.Card == card) is >= 0 and var index)
        {
            ToAdd.RemoveAt(index); // it was never seen, so nobody is told that it came or went
            return;
        }
        if (IsMoving) ToRemove.Add((card, onComplete));
        else if (!Elements.Contains(card)) onComplete?.Invoke();
        else RemoveWithMovement(card, onComplete);
    }

    private protected abstract void RemoveWithMovement(IListLayoutElement card, Action? onComplete);

    private protected abstract void ServeAdditions();

    /// <summary>False while something moves: until that is over, the card waits out of sight.</summary>
    private protected bool TakeNow(IListLayoutElement card, Action? onComplete)
    {
        Take(card);
        if (!IsMoving) return true;
        card.HideImmediately();
        ToAdd.Add((card, onComplete));
        return false;
    }

    private protected void Take(IListLayoutElement card)
    {
        var one = card.RectTransform.Object;
        one.SetParent(Object, keepPlace: false);
        one.OwnPosition = default;
        one.LocalRotation = Quaternion.Identity;
        one.LocalScale = Vector3.One;
    }

    /// <summary>The way in of a card that has its place. One that has left the list meanwhile stays out of sight.</summary>
    private protected Sequence Arrival(IListLayoutElement card)
    {
        card.HideImmediately();
        return World.Tweens.Sequence().Append(card.ScaleIn()).Call(card, _showIfListed ??= ShowIfListed).Append(card.ScaleOut());
    }

    private protected void Finish(Tween movement, Action? onComplete) =>
        _movement = movement.TiedTo(Object).OnComplete(onComplete).OnComplete(this, static group => group.Serve());

    /// <summary>Nothing waits for the running movement any more. Whoever asked for it is still told of its end.</summary>
    private protected void ForgetMovement() => _movement = default;

    private void ShowIfListed(IListLayoutElement card)
    {
        if (Elements.Contains(card)) card.Show();
    }

    /// <summary>A wish that is already true starts no movement, so the next one follows at once.</summary>
    private void Serve()
    {
        while (!IsMoving && ToRemove.Count > 0)
        {
            var (card, onComplete) = ToRemove[0];
            ToRemove.RemoveAt(0);
            Remove(card, onComplete);
        }
        while (!IsMoving && ToAdd.Count > 0) ServeAdditions();
    }
}
