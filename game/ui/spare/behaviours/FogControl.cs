/// <summary>Lets the fog in when its camera dives, and out again when it comes up.</summary>
internal sealed class FogControl : Component, IFrameStep
{
    private const float Faint = 0.01f;

    /// <summary>How many seconds the rate takes to grow by 1.</summary>
    public float FadeSpeed { get; init; } = 10;

    /// <summary>The share of its way that the fog goes in a frame. From 1 on it comes and goes at once.</summary>
    public float Rate { get; set; } = 1;

    private Camera Camera => field ??= Object.Get<Camera>();

    private Fog Fog => Camera.Fog ??= new();

    protected override void OnEnabled()
    {
        if (Object.Position.Y >= Fog.Height) Fog.Color = Fog.Color.WithOpacity(0);
    }

    void IFrameStep.FrameStep(float seconds)
    {
        Rate = Math.Clamp(Rate + seconds / FadeSpeed, 0, FadeSpeed);
        var fog = Fog;
        var isBelow = Object.Position.Y <= fog.Height;
        if (isBelow) fog.IsEnabled = true;
        fog.Color = fog.Color.WithOpacity(float.Lerp(fog.Color.A, isBelow ? 1 : 0, Math.Clamp(isBelow ? Rate : 2 * Rate, 0, 1)));
        if (!isBelow && fog.Color.A <= Faint) fog.IsEnabled = false;
    }
}
