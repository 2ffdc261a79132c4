namespace Engine;

/// <summary>
/// Lights up an object with all that hangs below it, or several: a flash for a blow, an outline and a glow that last. It is switched
/// off while there is nothing to light up.
/// </summary>
public sealed class Highlight : Component, ILateStep
{
    private const float LineSeconds = 0.25f; // in which the line grows and shrinks: nothing blinks

    private readonly List<View> _views = [];
    private float _flash, _line;

    public Highlight() => Enabled = false;

    public HighlightProfile Profile { get; private set; } = new();

    /// <summary>Finds what it lights up, each time anew. Otherwise that is its own object.</summary>
    public Func<IEnumerable<SceneObject>>? Parts { get; init; }

    public bool IsHighlighted
    {
        get;
        set
        {
            field = value;
            if (value) Enabled = true;
        }
    }

    /// <summary>Has the line alone, without the glow.</summary>
    public bool IsOutlined
    {
        get;
        set
        {
            field = value;
            if (value) Enabled = true;
        }
    }

    /// <summary>How strong the glow is while highlighted. It swings between the profile's two values, unless its speed is 0.</summary>
    public float OverlayIntensity { get; set; }

    public float OverlaySpeed { get; set; }

    public void Load(HighlightProfile profile)
    {
        Profile = profile;
        OverlayIntensity = profile.OverlayIntensity;
        OverlaySpeed = profile.OverlaySpeed;
    }

    /// <summary>One flash over the whole object.</summary>
    public void Flash()
    {
        _flash = 1;
        Enabled = true;
    }

    /// <summary>Looks again which parts the object has.</summary>
    public void Refresh()
    {
        Show(Color.Clear, Color.Clear);
        _views.Clear();
        if (Parts == null) Object.FindAll(_views);
        else
            foreach (var part in Parts()) part.FindAll(_views);
    }

    protected override void OnEnabled() => Refresh();

    protected override void OnDisabled()
    {
        _flash = 0;
        _line = 0;
        Show(Color.Clear, Color.Clear);
    }

    void ILateStep.LateStep(float seconds)
    {
        var isLined = IsHighlighted || IsOutlined;
        _line = Math.Clamp(_line + (isLined ? seconds : -seconds) / LineSeconds, 0, 1);
        if (_flash <= 0 && _line <= 0 && !isLined)
        {
            Enabled = false;
            return;
        }
        var glow = Color.Clear;
        if (IsHighlighted)
        {
            var swing = OverlaySpeed > 0 ? 0.5f - 0.5f * MathF.Cos((float)World.Clock.Time * OverlaySpeed * MathF.PI) : 1;
            glow = Profile.Overlay.WithOpacity(float.Lerp(OverlaySpeed > 0 ? Profile.OverlayMinimum : 0, OverlayIntensity, swing));
        }
        if (_flash > glow.A) glow = Profile.Flash.WithOpacity(_flash * Profile.Flash.A);
        _flash -= seconds / Profile.FlashSeconds;
        Show(glow, Profile.Outline.WithOpacity(Profile.Outline.A * _line));
    }

    private void Show(Color glow, Color outline)
    {
        foreach (var view in _views)
        {
            view.Flash = glow;
            view.Outline = outline;
        }
    }
}
