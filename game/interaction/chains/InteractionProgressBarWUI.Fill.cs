/*
 * Keeps the fill level of the bar and its pictures for each state. Hiding the bar empties the fill
 * through ResetFill. SetIcon goes back through ChangeState, so a new icon shows at once if it is
 * for the current state.
 */
namespace GameModules.InteractableSystem;

// What the bar looks like: how full, and in which state.
public sealed partial class InteractionProgressBarWUI
{
    private StateObject? _available, _locked;
    private Tween _fillTween;

    public Image? Background { get; init; }
    public Image? FillBar { get; init; }
    public Image? Icon { get; init; }
    public float FillDuration { get; init; } = 0.1f;

    public StateObject? AvailableState
    {
        get => _available;
        init => _available = value;
    }

    public StateObject? LockedState
    {
        get => _locked;
        init => _locked = value;
    }

    /// <summary>Follows a value from 0 to 1, a little behind.</summary>
    public void Fill(float value)
    {
        if (FillBar == null) return;
        // A tween still heading for an older value would pull against the new one.
        _fillTween.Stop();
        _fillTween = FillBar.FillTo(value, FillDuration);
    }

    public void ResetFill()
    {
        _fillTween.Stop();
        FillBar?.Fill = 0;
    }

    public void ChangeState(State state)
    {
        CurrentState = state;
        // Without a look for this state the old pictures stay, though CurrentState has changed.
        if ((state == State.Locked ? _locked : _available) is not { } look) return;
        Show(Background, look.Background);
        Show(FillBar, look.Fill);
        Show(Icon, look.Icon);
    }

    public void SetIcon(State state, Sprite icon)
    {
        // The look is a value, so the changed copy is stored back.
        if (state == State.Locked) _locked = (_locked ?? new()) with { Icon = icon };
        else _available = (_available ?? new()) with { Icon = icon };
        ChangeState(CurrentState);
    }

    private static void Show(Image? image, Sprite? sprite)
    {
        if (image == null) return;
        image.Object.Active = sprite != null;
        image.Sprite = sprite;
    }
}
