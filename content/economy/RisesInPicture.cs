namespace Content.Economy;

/// <summary>
/// All that somebody has paid for is seen while it rises. Where he stands that is mostly so anyway. Otherwise the camera looks a little aside,
/// or from a little further, from when he pays the last of it until he has seen it or walks on.
/// </summary>
/// <param name="price">That he pays.</param>
/// <param name="rising">What comes to stand with that.</param>
/// <param name="stars">Where those that it gives fly from: above it, so that they do not hide it.</param>
internal sealed class RisesInPicture(SpendArea price, SceneObject[] rising, SceneObject stars) : Component
{
    private const float Admired = 2; // seconds

    private ICameraController _camera = null!;
    private Intent _rider = null!;
    private Routine _looking;

    public SpendArea Price => price;

    public bool HasRisen => price.IsCompleted && !price.Object.Active;

    /// <summary>Some of it is as large as it will be, or nearly.</summary>
    public bool IsUp => Array.Exists(rising, static one => one is { IsActive: true, LocalScale.X: > 0.5f });

    /// <summary>All is paid, and the coins are still in the air.</summary>
    private bool IsComing => price.IsCompleted && price.Object.Active;

    public Vector3[] Corners => field ??= WholePicture.CornersOf(rising);

    protected override void OnCreated() => price.OnSpendStart += Look;

    [Inject]
    private void Construct(ICameraController camera, Intent rider)
    {
        _camera = camera;
        _rider = rider;
    }

    private void Look()
    {
        stars.Position = Vector3.Lerp(Corners[0], Corners[^1], 0.5f) with { Y = Corners[^1].Y };
        if (price.IsCompleted || !price.IsAffordable || _looking.IsRunning) return;
        _looking = Run(Show(WholePicture.Find(World, _camera, Corners, _rider.Here)));
    }

    private IEnumerator<Wait> Show(Framing framing)
    {
        _camera.Frame(framing);
        while (price.IsTaking || IsComing) yield return Wait.Frame;
        if (HasRisen)
            for (var from = World.Clock.Time; World.Clock.Time - from < Admired && _rider.SteeredAt < from;) yield return Wait.Frame;
        _camera.Unframe();
    }
}
