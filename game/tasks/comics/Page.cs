namespace GameCore.Gameplay.Tasks;

/// <summary>One page of a comic. Its groups appear one after the other; the panels of a group come together.</summary>
public sealed class Page : Component
{
    private int _groupNumber;
    private Tween _readSequence;

    /// <summary>At least one.</summary>
    public required IReadOnlyList<IReadOnlyList<Panel>> Groups { get; init; }
    public required Group CanvasGroup { get; init; }

    /// <summary>All of it has been read.</summary>
    public bool IsCompleted => _groupNumber >= Groups.Count;

    public void Initialize()
    {
        _groupNumber = 0;
        foreach (var panel in Groups.SelectMany(static group => group)) panel.Initialize();
        Disable();
    }

    public void ResetPage()
    {
        _groupNumber = 0;
        foreach (var panel in Groups.SelectMany(static group => group)) panel.ResetPanel();
    }

    public void Enable() => CanvasGroup.Opacity = 1;

    public void Disable()
    {
        _readSequence.Stop();
        CanvasGroup.Opacity = 0;
    }

    /// <summary>Plays so many groups more, or all that are left for a negative number.</summary>
    public void Read(int step, Action onPlay, Action onComplete)
    {
        var end = step < 0 ? Groups.Count : Math.Min(_groupNumber + step, Groups.Count);
        if (end <= _groupNumber) return;
        var sequence = World.Tweens.Sequence();
        for (var position = 0f; _groupNumber < end; _groupNumber++)
        {
            var longest = 0f;
            foreach (var panel in Groups[_groupNumber])
            {
                var show = panel.Show();
                longest = MathF.Max(longest, show.Delay + show.Length);
                sequence.Insert(position, show);
            }
            position += longest;
        }
        _readSequence = sequence.Tween.TiedTo(Object).OnStart(onPlay).OnComplete(onComplete);
    }
}
