/*
 * Puts the units on one sequence, each at its own time, and raises OnComplete when that sequence
 * ends. Initialize prepares and hides the units and belongs before the first Show, while
 * ResetPanel hides them again for another round. SetTweens only exchanges the list, so new units
 * still need Initialize.
 */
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

    /// <summary>Writes each of its steps to the log, for whoever tunes its times.</summary>
    public bool Debug { get; init; }

    public event Action? OnComplete;

    public void Initialize()
    {
        Note($"Initialize: units={_tweens.Count}");
        foreach (var (number, unit) in _tweens.Index())
        {
            Note($"Init unit #{number}");
            unit.Tween.Initialize();
            unit.Tween.HideImmediately();
        }
        Note($"Initialize complete");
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
        // The old sequence plays units that are about to leave the list.
        _showSequence.Stop();
        // The given list is kept, not copied, so later changes to it reach the panel. Null gives
        // an empty panel.
        _tweens = tweens ?? [];
        Note($"SetTweens: units={_tweens.Count}");
    }

    public Tween Show()
    {
        if (_showSequence.IsRunning) Note($"Killing previous _showSequence");
        _showSequence.Stop();
        Note($"Show: _globalDelay={GlobalDelay}, _speed={Speed}, units={_tweens.Count}");
        var sequence = World.Tweens.Sequence();
        foreach (var (number, unit) in _tweens.Index())
        {
            // Set before Show is called, because tweens read it for their durations.
            unit.Tween.Speed = Speed;
            // A unit at 3 seconds starts at 1.5 when Speed is 2.
            var at = unit.InsertPosition / Speed;
            Note($"Insert: unit #{number}, insertPos={unit.InsertPosition}, delay={at}");
            // An independent unit is started by a callback of no length, so the sequence neither
            // contains its movement nor waits for it. The others have their Show called right
            // here, so what they do at once, such as switching their content on, happens before
            // GlobalDelay is over.
            sequence.Insert(at, unit.Tween.IsIndependent ? World.Tweens.Call(0, () => unit.Tween.Show()) : unit.Tween.Show());
        }
        Note($"Show started");
        // GlobalDelay is not divided by Speed.
        return _showSequence = sequence.Tween.After(GlobalDelay).TiedTo(Object).OnStart(() => Note($"Sequence Play")).OnComplete(Complete);
    }

    private void Complete()
    {
        Note($"Sequence Complete");
        OnComplete?.Invoke();
    }

    /// <summary>
    /// Taking a FormattableString puts off the formatting until Debug is known to be set, and lets
    /// numbers be written the same in every culture.
    /// </summary>
    private void Note(FormattableString step)
    {
        if (Debug) World.Log.Info($"[Panel] {FormattableString.Invariant(step)}");
    }
}
