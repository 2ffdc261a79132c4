namespace Content.Manners;

/// <summary>Fills up round a mark that waits until the rider on it means it: it has noticed him, and he only has to stay, or to walk on.</summary>
/// <param name="size">Of the mark, in metres.</param>
internal sealed class WaitingRing(float size) : Component, IFrameStep
{
    private const float Around = 1.5f; // sizes: the corners of the mark lie within
    private const float Fading = 0.2f, Notice = 0.4f; // seconds: nobody who only pauses sees a ring
    private const float Least = 0.02f; // of a ring that has begun

    private static readonly Color Gold = Color.Hex(0xFFC245);

    private GroundMark _ring = null!;
    private bool _isWaiting;

    void IFrameStep.FrameStep(float seconds)
    {
        _ring.Opacity = _ring.Opacity.Toward(_isWaiting ? 1 : 0, seconds / Fading);
        _isWaiting = false;
        Enabled = _ring.Enabled = _ring.Opacity > 0;
    }

    /// <summary>In each frame in which somebody stands there who may only pause.</summary>
    /// <param name="stood">For how many seconds he has.</param>
    /// <param name="wanted">And for how many he has to.</param>
    public void Show(float stood, float wanted)
    {
        if (stood > Notice) Show((stood - Notice) / (wanted - Notice));
    }

    /// <summary>In each frame in which it waits.</summary>
    /// <param name="share">Of the time that has passed.</param>
    public void Show(float share)
    {
        _isWaiting = Enabled = _ring.Enabled = true;
        _ring.Fill = Math.Clamp(share, Least, 1);
    }

    protected override void OnCreated()
    {
        var mark = new GroundMark { Sign = GroundSign.Around, Size = new(size * Around), Color = Gold, Opacity = 0, Enabled = false };
        _ring = Object.AddChild("waiting_ring").Add(mark);
        Enabled = false;
    }
}
