namespace Comics.Core;

/// <summary>Plays several movements as one, each at its time.</summary>
public sealed class Panel : Component
{
    private List<NarrativeUnit> _tweens = [];
    private Tween _showSequence;

    public IReadOnlyList<NarrativeUnit> Tweens
    {
        get => _tweens;
        init => _tweens = [.. value];
    }

    /// <summary>Before everything else.</summary>
    public float GlobalDelay { get; init; }

    public float Speed { get; init; } = 1;

    public event Action? OnComplete;

    public void Initialize()
    {
        foreach (var unit in _tweens)
        {
            unit.Tween.Initialize();
            unit.Tween.HideImmediately();
        }
    }

    public void ResetPanel()
    {
        foreach (var unit in _tweens)
        {
            unit.Tween.ResetTween();
            unit.Tween.HideImmediately();
        }
    }

    public void SetTweens(List<NarrativeUnit>? tweens)
    {
        _showSequence.Stop();
        _tweens = tweens ?? [];
    }

    public Tween Show()
    {
        _showSequence.Stop();
        var sequence = World.Tweens.Sequence();
        foreach (var unit in _tweens)
        {
            unit.Tween.Speed = Speed;
            var at = unit.InsertPosition / Speed;
            sequence.Insert(at, unit.Tween.IsIndependent ? World.Tweens.Call(0, () => unit.Tween.Show()) : unit.Tween.Show());
        }
        return _showSequence = sequence.Tween.After(GlobalDelay).OnComplete(() => OnComplete?.Invoke());
    }
}
