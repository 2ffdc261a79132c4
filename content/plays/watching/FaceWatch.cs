namespace Content.Plays;

/// <summary>
/// "watch-faces" looks on from there, until it is said again or the game restarts, and names each great moment in which one does not see the face of
/// the horse that it is about for most of the time, or in which the edge of the picture cuts off the face of a foal's parent. "hidden-faces" is how many
/// these were, and "shown-faces" how many were seen.
/// </summary>
internal sealed class FaceWatch : LooksOn
{
    private const float Glance = 0.2f, Setting = 2; // seconds: the latter until the horse has come into the picture

    private readonly IPlayStage _stage;
    private readonly List<string> _hides = [];
    private SceneObject? _moment;
    private FaceCover? _cover;
    private double _next;
    private int _seenFor, _hidden, _shown;

    private FaceWatch(IPlayStage stage) => _stage = stage;

    private World World => _stage.World;

    public static void Teach(PlayWords words) => Teach<FaceWatch>(words, "watch-faces", static stage => new(stage),
        ("hidden-faces", static watch => $"{watch._hidden}"),
        ("shown-faces", static watch => $"{watch._shown}"));

    protected override void Look()
    {
        var shown = World.Find<CameraController>()?.Shown;
        if (shown != _moment) Begin(shown);
        if (World.Clock.Time < _next || FindHorse() is not { } horse) return;
        _next = World.Clock.Time + Glance;
        _cover ??= new(World, horse);
        if ((_cover.Find() ?? FindCutParent()) is { } one) _hides.Add(one);
        else _seenFor++;
    }

    private void Begin(SceneObject? moment)
    {
        if (_hides.Count > _seenFor)
        {
            _hidden++;
            var worst = _hides.CountBy(static one => one).MaxBy(static one => one.Value).Key;
            _stage.Print($"the face that one should see is behind {worst}");
        }
        else if (_seenFor > 0) _shown++;
        _hides.Clear();
        _seenFor = 0;
        _moment = moment;
        _next = World.Clock.Time + Setting;
        _cover = null;
    }

    /// <summary>Where a foal is born or greeted, it is about the foal; where the rider climbs a tower, about no horse.</summary>
    private SceneObject? FindHorse()
    {
        if (_moment?.Find<InSight>() is not { Who: { } who }) return null;
        return FindPen() is { } pen ? pen.Context.ChildHorse?.Object : who.Take(1).FirstOrDefault(FaceCover.HasFace);
    }

    private BreedingSpot? FindPen() => _moment?.Find<InSight>()?.Who.Select(static one => one.Find<BreedingSpot>()).FirstOrDefault(static pen => pen != null);

    private string? FindCutParent() =>
        FindPen()?.Context.Parents.Any(parent => new FaceCover(World, parent.Object).IsCut) == true ? "the edge of the picture, or its parent's is" : null;
}
