namespace Kestrum.SceneFader;

/// <summary>Clouds that close from both sides, each at its own pace.</summary>
public sealed class FaderCloudAnimation : MovingFaderAnimation
{
    private readonly Dictionary<Graphic, float> _startX = [];

    /// <summary>Seconds, at least and at most.</summary>
    public Vector2 MinMaxMoveTime { get; init; } = new(0.4f, 0.7f);

    /// <summary>As they lie when they cover everything. They leave to the left and to the right.</summary>
    public required Graphic[] LeftParts { get; init; }
    public required Graphic[] RightParts { get; init; }
    public required Graphic BackgroundImage { get; init; }
    public required Group LoadingText { get; init; }

    public override IProgressOperation Initialize()
    {
        foreach (var part in LeftParts.Concat(RightParts)) _startX[part] = part.Rectangle.Position.X;
        return base.Initialize();
    }

    protected override void Move(Sequence movement, bool isShown)
    {
        movement.Insert(0, BackgroundImage.FadeTo(isShown ? 1 : 0, MinMaxMoveTime.Y)).Insert(0, LoadingText.FadeTo(isShown ? 1 : 0, MinMaxMoveTime.Y));
        foreach (var part in _startX.Keys) movement.Insert(0, part.Rectangle.PositionTo(PlaceOf(part, isShown), MinMaxMoveTime.GetRandom(World.LookChance)));
    }

    protected override void Set(bool isShown)
    {
        BackgroundImage.Opacity = LoadingText.Opacity = isShown ? 1 : 0;
        foreach (var part in _startX.Keys) part.Rectangle.Position = PlaceOf(part, isShown);
    }

    private Vector2 PlaceOf(Graphic part, bool isShown)
    {
        var width = Object.Rectangle.MeasureNow().X;
        var away = LeftParts.Contains(part) ? -width : width;
        return part.Rectangle.Position with { X = _startX[part] + (isShown ? 0 : away) };
    }
}
