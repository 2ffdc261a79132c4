namespace Kestrum.Features.UIChain;

public sealed record ChainSegmentSettings
{
    public ChainSegmentCategory Category { get; init; } = ChainSegmentCategory.Overlay;

    /// <summary>The highest is shown. Background elements show if theirs is below 0.</summary>
    public float Order { get; init; }

    public bool IsBackgroundSegment => Category == ChainSegmentCategory.Background;
}
