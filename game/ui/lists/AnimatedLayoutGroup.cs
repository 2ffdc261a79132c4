namespace GameCore.UI;

/// <summary>Cards in a line, one movement at a time. What is asked for meanwhile waits, and removals come first.</summary>
public abstract class AnimatedLayoutGroup : Component
{
    private protected readonly List<IListLayoutElement> Elements = [];
    private protected readonly List<(IListLayoutElement Card, Action? OnComplete)> ToAdd = [], ToRemove = [];
    private protected bool IsMoving;

    public float Spacing { get; init; } = 10;

    /// <summary>Of each slide.</summary>
    public float OffsetDuration { get; init; } = 0.25f;

    public IReadOnlyList<IListLayoutElement> Cards => Elements;

    public Rectangle ContentRect => Object.Rectangle;

    public void Remove(IListLayoutElement card, Action? onComplete = null)
    {
        if (ToAdd.FindIndex(waiting => waiting.Card == card) is >= 0 and var index)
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

    private protected void Take(IListLayoutElement card)
    {
        var one = card.RectTransform.Object;
        one.SetParent(Object, keepPlace: false);
        (one.OwnPosition, one.LocalRotation, one.LocalScale) = (default, Quaternion.Identity, Vector3.One);
    }

    private protected void Finish(Tween movement, Action? onComplete)
    {
        IsMoving = true;
        movement.OnComplete(() =>
        {
            IsMoving = false;
            onComplete?.Invoke();
            Serve();
        });
    }

    private void Serve()
    {
        if (IsMoving) return; // whoever was told has asked for more at once
        if (ToRemove.Count > 0)
        {
            var (card, onComplete) = ToRemove[0];
            ToRemove.RemoveAt(0);
            Remove(card, onComplete);
        }
        else if (ToAdd.Count > 0) ServeAdditions();
    }
}
