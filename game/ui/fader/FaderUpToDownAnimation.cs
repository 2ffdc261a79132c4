/*
 * Slides one of two sheets and then swaps which of them is active. On a show UpImage goes to the
 * height it had at creation before DownImage takes over; on a hide DownImage goes to its target
 * before UpImage takes over. Play starts the move and Exchange ends it.
 */
namespace Kestrum.SceneFader;

/// <summary>One sheet leaves upwards, and another one has taken its place.</summary>
public sealed class FaderUpToDownAnimation : MovingFaderAnimation
{
    private float _upImageStartY, _downImageStartY;

    public required Rectangle UpImage { get; init; }
    public required Rectangle DownImage { get; init; }
    public float AnimationTime { get; init; } = 1;
    public float UpImageTargetY { get; init; }
    public float DownImageTargetY { get; init; }

    /// <summary>
    /// Both heights must be read before the first move, since the sheets return to them.
    /// </summary>
    protected override void OnCreated() => (_upImageStartY, _downImageStartY) = (UpImage.Position.Y, DownImage.Position.Y);

    protected override void Play(bool isShown)
    {
        var (moving, to) = isShown ? (UpImage, _upImageStartY) : (DownImage, DownImageTargetY);
        moving.PositionTo(moving.Position with { Y = to }, AnimationTime / 2).InRealTime().OnComplete(() => Exchange(isShown));
    }

    protected override void Set(bool isShown)
    {
        (UpImage.Position, DownImage.Position) = (UpImage.Position with { Y = _upImageStartY }, DownImage.Position with { Y = _downImageStartY });
        (UpImage.Object.Active, DownImage.Object.Active) = (!isShown, isShown);
    }

    private void Exchange(bool isShown)
    {
        // The sheet that takes over is placed before it is activated, so its jump is not seen.
        if (isShown) DownImage.Position = DownImage.Position with { Y = _downImageStartY };
        else UpImage.Position = UpImage.Position with { Y = UpImageTargetY };
        (UpImage.Object.Active, DownImage.Object.Active) = (!isShown, isShown);
    }
}
