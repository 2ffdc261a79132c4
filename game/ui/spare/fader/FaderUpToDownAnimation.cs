namespace Kestrum.SceneFader;

/// <summary>One sheet comes down over everything, and another one in its place leaves downwards.</summary>
public sealed class FaderUpToDownAnimation : MovingFaderAnimation
{
    private float _upImageStartY, _downImageStartY;

    /// <summary>Both as they lie when they cover everything.</summary>
    public required Rectangle UpImage { get; init; }
    public required Rectangle DownImage { get; init; }

    public float AnimationTime { get; init; } = 1;

    /// <summary>Where the one comes from and the other one goes to.</summary>
    public float UpImageTargetY { get; init; }
    public float DownImageTargetY { get; init; }

    public override IProgressOperation Initialize()
    {
        _upImageStartY = UpImage.Position.Y;
        _downImageStartY = DownImage.Position.Y; // now, as it may be put away before it was ever awake
        return base.Initialize();
    }

    protected override void Move(Sequence movement, bool isShown)
    {
        Set(!isShown); // whatever was under way, the sheet that moves is the one that is seen
        var (moving, y) = isShown ? (UpImage, _upImageStartY) : (DownImage, DownImageTargetY);
        movement.Append(moving.PositionTo(moving.Position with { Y = y }, AnimationTime / 2)).Call(() => Set(isShown));
    }

    protected override void Set(bool isShown)
    {
        UpImage.Position = UpImage.Position with { Y = isShown ? _upImageStartY : UpImageTargetY };
        DownImage.Position = DownImage.Position with { Y = _downImageStartY };
        UpImage.Object.Active = !isShown;
        DownImage.Object.Active = isShown;
    }
}
