namespace Content.Interface;

/// <summary>A price, a level or the like in the air, or what somebody says. Whoever speaks next finds his words another place.</summary>
internal sealed class Readable : Component, ISightStep
{
    private const float Faint = 0.1f; // of its opacity

    private Canvas? _canvas; // where it hangs this time: some are used again
    private Rect _box;
    private double _since = double.PositiveInfinity;

    /// <summary>It makes room for whatever was there first, and for all that is not said.</summary>
    public bool IsSaid { get; init; }

    /// <summary>The rider says it. He makes room like everybody; but where there is none, others do.</summary>
    public bool IsRiders { get; init; }

    /// <summary>On the window; empty while nobody can read it.</summary>
    public Rect Box => _box;

    /// <summary>Whether somebody's words would hide some of it.</summary>
    public bool IsHiddenBy(Readable words, Rect box) =>
        this != words && (!IsSaid || IsRiders || _since < words._since) && _box.Overlap(box) is { Width: > 0, Height: > 0 };

    /// <summary>Whether some of it lies there. What is said moves aside by itself.</summary>
    public bool IsAt(Rect box) => !IsSaid && _box.Overlap(box) is { Width: > 0, Height: > 0 };

    /// <summary>How many pixels higher that box has to be to leave it free.</summary>
    public float Clear(Rect box) => box.Bottom - _box.Y;

    void ILateStep.LateStep(float seconds)
    {
        _canvas ??= Object.FindAbove<Canvas>()!;
        if (_canvas.Opacity < Faint || Object.Find<Group>() is { Opacity: < Faint }) Forget();
        else
        {
            _box = _canvas.IsInWorld ? Plates.OnWindow(Object) : Object.Rectangle.OnWindow;
            _since = Math.Min(_since, World.Clock.RealTime);
        }
    }

    protected override void OnDisabled()
    {
        Forget();
        _canvas = null;
    }

    private void Forget()
    {
        _box = default;
        _since = double.PositiveInfinity;
    }
}
