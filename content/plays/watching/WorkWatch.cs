namespace Content.Plays;

/// <summary>
/// "watch-work" looks on from there, until it is said again or the game restarts, and names whoever stands before what the rider works at, or before
/// whom he serves, for so long that he works unseen. "hidden-work" is how often that was.
/// </summary>
internal sealed class WorkWatch : LooksOn
{
    private const float Glance = 0.1f, Fading = 0.8f; // seconds
    private const float Heart = 0.2f, HalfOfHeap = 0.25f; // metres: of something to clear above its foot, and to each side
    private const float Across = 0.6f; // of the half of a guest's horse
    private const float Served = 0.8f; // metres from where a guest is served

    private readonly IPlayStage _stage;
    private double _next, _seen;
    private bool _isTold;
    private int _hidden;

    private WorkWatch(IPlayStage stage)
    {
        _stage = stage;
        _seen = World.Clock.Time;
    }

    private World World => _stage.World;

    public static void Teach(PlayWords words) => Teach<WorkWatch>(words, "watch-work", static stage => new(stage),
        ("hidden-work", static watch => $"{watch._hidden}"));

    protected override void Look()
    {
        var now = World.Clock.Time;
        if (now < _next) return;
        _next = now + Glance;
        if (FindHiding() is not { } hiding) (_seen, _isTold) = (now, false);
        else if (!_isTold && now - _seen > Fading)
        {
            _isTold = true;
            _hidden++;
            var here = World.Find<Player>()!.Intent.Here;
            _stage.Print($"at {here.X:0.0} {here.Z:0.0} his work is behind {hiding.Object.Path}");
        }
    }

    private View? FindHiding()
    {
        if (World.Find<SeeThrough>() is not { } eyes || World.Find<CameraController>() is not { IsAway: false, IsLeaning: false }) return null;
        if (eyes.InHand is { } work && work.IsAlive()) return FindHiding(work, work.Position + Vector3.UnitY * Heart, HalfOfHeap);
        var rider = World.Find<Player>()!;
        if (!rider.IsAtWork) return null;
        var here = rider.Intent.Here;
        var place = World.Find<InSight>(one => one.From != null && Array.Exists(one.From, spot => Vector3.Distance(spot, here) < one.Within));
        return place == null ? null : FindHiding(place.Object, place.Middle, place.HalfWidth * Across);
    }

    private View? FindHiding(SceneObject work, Vector3 middle, float halfWidth)
    {
        var eye = World.Views.Camera!.Object.Position;
        var own = World.Find<Player>()!.Object;
        var horse = World.Find<RidingHorseActor>() is { RidingMoveController.IsMounted: true } mount ? mount.Object : own;
        var others = Working<FigureView>(World).FindAll(view => !view.Object.IsPartOf(own) && !view.Object.IsPartOf(horse) && !IsServed(view));
        var points = new[] { -halfWidth, 0, halfWidth }.Select(aside => middle + Vector3.UnitX * aside);
        var hiding = points.Select(point => others.Find(view => RiderCover.Hides(view, eye, point))).OfType<View>().ToList();
        return hiding.Count > 1 ? hiding[0] : null;

        bool IsServed(View view) => work.Find<InSight>() != null && view.Object.FindAbove<Bulk>() is { } one
            && Vector3.Distance(one.Object.Position, work.Position) < Served;
    }
}
