namespace GameModules.BreakableSystem;

/// <summary>Lights a thing up: a flash for each blow, a line while somebody swings at it, and a slow glow when a mission points at it.</summary>
public sealed class HighlightPlayer : Component
{
    private Tween _focus;

    public required Highlight HighlightEffect { get; init; }
    public int FocusCycles { get; init; } = 3;
    public float FocusIntervalBetweenCycles { get; init; } = 0.5f;
    public Easing FocusEase { get; init; } = Ease.InOutSine;
    public HighlightProfile HitProfile { get; init; } = new();
    public HighlightProfile FailHitProfile { get; init; } = new();
    public HighlightProfile FocusProfile { get; init; } = new();

    /// <summary>Shows which of the things around him the rider is at.</summary>
    public bool IsMeant
    {
        get;
        set
        {
            field = value;
            DrawLine();
        }
    }

    /// <summary>Tells it from what only looks like it, for who is sent to it and has come to the other.</summary>
    public bool IsSought
    {
        get;
        set
        {
            field = value;
            DrawLine();
        }
    }

    /// <summary>A mission points at it.</summary>
    public bool IsFocused => _focus.IsRunning;

    public void PlayHit() => Flash(HitProfile);

    public void PlayFailHit() => Flash(FailHitProfile);

    public void PlayFocus()
    {
        if (IsFocused) return;
        HighlightEffect.Refresh();
        HighlightEffect.Load(FocusProfile);
        HighlightEffect.OverlaySpeed = 0; // the glow is led from here
        HighlightEffect.IsHighlighted = true;
        var (least, most) = (FocusProfile.OverlayMinimum, FocusProfile.OverlayIntensity);
        _focus = World.Tweens.Sequence()
            .Append(World.Tweens.Number(
                least,
                most,
                (most - least) / FocusProfile.OverlaySpeed,
                value => HighlightEffect.OverlayIntensity = value).With(FocusEase))
            .Pause(FocusIntervalBetweenCycles)
            .Tween.Loop(FocusCycles).TiedTo(Object).OnStop(StopFocus);
    }

    public void StopFocus()
    {
        _focus.Stop();
        HighlightEffect.IsHighlighted = false;
    }

    private void DrawLine() => HighlightEffect.IsOutlined = IsMeant || IsSought;

    private void Flash(HighlightProfile profile)
    {
        if (IsFocused) return;
        HighlightEffect.Load(profile);
        HighlightEffect.Flash();
    }
}
