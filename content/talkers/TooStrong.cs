using Content.Interface;
using Content.Templates;

namespace Content.Talkers;

/// <summary>
/// What cannot be cleared yet wears a star with the level that it takes while the rider is near it, since things that look alike lie about for
/// different times. What he has cleared elsewhere wears it from afar: he would ride up to it. If he tries what is too strong for his axe all the
/// same, he says what makes it stronger.
/// </summary>
internal sealed class TooStrong : Component
{
    private const float Every = 0.3f; // seconds
    private const float Near = 3.6f, Afar = 7.5f, Slack = 0.8f; // metres: there it gets its star, and so much further away it loses it
    private const float UnitsInMetres = 0.009f, StarSize = 118;
    private const float Below = 0.5f; // metres: not the star alone is to be seen, but also what wears it

    private const string Advice = "Too strong for my axe! The more I build, the better it gets.";

    private readonly List<Collider> _around = [];
    private BreakableController? _axe;
    private IPlayer _player = null!;
    private IToolService _tools = null!;
    private SceneObject _sign = null!;
    private Text _number = null!;
    private BreakableItem? _marked;
    private int _advisedAt; // this level

    /// <summary>The last one, until he is clear of it.</summary>
    private BreakableItem? KeptMark => _marked != null && IsTooStrong(_marked, ReachOf(_marked) + Slack) ? _marked : null;

    private Vector3 Rider => _player.CurrentMoveController!.Transform.Position;

    /// <summary>If it cannot be cleared yet. He speaks of what wears its level, and not of what lies beside that.</summary>
    public string? WhyLater(BreakableItem one) => one.LevelToClear > _tools.GetEffectiveLevel()
        ? $"These can wait until level {(_marked ?? one).LevelToClear}. The arrow shows what comes first!"
        : null;

    protected override void OnCreated()
    {
        _sign = Object.AddChild("Level of thing").With(new InSight { Offset = -Vector3.UnitY * Below, HalfWidth = 0.3f, Within = Afar + Slack }).Off();
        var star = Parts.Level("", StarSize);
        _number = star.Get<Text>();
        _number.Object.Name = "level_of_thing"; // for plays
        var plate = Tree.Box(star).Named("star_of_thing");
        plate.With(new ShyPlate { TooNear = 0, Weight = PlateWeight.Star }, new KeepsInSight { StaysOverSpot = true }, new Readable());
        Floating.At(_sign, "Canvas", default, UnitsInMetres).Add(plate);
    }

    protected override void OnEnabled() => Run(Watch());

    protected override void OnStarted()
    {
        _axe = World.Find<Player>()?.BreakableController;
        _axe?.OnFailed += Advise;
    }

    protected override void OnDestroyed() => _axe?.OnFailed -= Advise;

    [Inject]
    private void Construct(IPlayer player, IToolService tools)
    {
        _player = player;
        _tools = tools;
    }

    private IEnumerator<Wait> Watch()
    {
        while (true)
        {
            yield return Wait.Seconds(Every);
            if (_player.CurrentMoveController != null && (_marked == null || !IsTooStrong(_marked, Near + Slack))) Mark(Find() ?? KeptMark);
        }
    }

    private BreakableItem? Find()
    {
        BreakableItem? nearest = null;
        World.Space.InSphere(Rider, Afar, _around, BreakableLayers.Item);
        foreach (var collider in _around)
        {
            if (collider.Object.FindAbove<BreakableItem>() is not { } one) continue;
            var within = MathF.Min(ReachOf(one), nearest == null ? Afar : Away(nearest));
            if (IsTooStrong(one, within) && IsInReach(one)) nearest = one;
        }
        return nearest != null && KeptMark is { } kept && kept.Object.Parent == nearest.Object.Parent ? kept : nearest; // it does not hop about its heap
    }

    /// <summary>His axe may be strong enough for such a thing, but this one waits.</summary>
    private float ReachOf(BreakableItem one) => one.IsEarly && one.Level <= _tools.GetEffectiveLevel() ? Afar : Near;

    private bool IsTooStrong(BreakableItem one, float within) =>
        one.IsAlive() && !one.IsDestroyed && one.LevelToClear > _tools.GetEffectiveLevel() && Away(one) < within;

    /// <summary>No wall stands between them.</summary>
    private bool IsInReach(BreakableItem one)
    {
        var (from, way) = (Rider + Vector3.UnitY * Views.Breast, (one.Object.Position - Rider).WithY(0));
        return !World.Space.Ray(from, way, way.Length(), out var hit, Layers.Solid) || hit.Collider?.Object.FindAbove<BreakableItem>() != null;
    }

    private float Away(BreakableItem one) => Vector3.Distance(one.Object.Position, Rider);

    private void Mark(BreakableItem? one)
    {
        if (one == _marked) return;
        _marked = one;
        _sign.Active = one != null;
        if (one == null) return;
        _sign.Position = one.Center.Position; // seen from above, whatever hangs higher belongs to what lies behind
        _number.Value = one.LevelToClear.ToString();
    }

    /// <summary>He says it once for each level of his axe, and never where his blow only went past.</summary>
    private void Advise(BreakableItem item)
    {
        if (item.LevelToClear <= _tools.GetEffectiveLevel()) return;
        Mark(item);
        var voice = Object.Get<OwnWords>();
        if (_advisedAt == _tools.GetEffectiveLevel() || !voice.IsSilent) return;
        if (WhyLater(item) is { } known && voice.HasJustSaidHere(known)) return;
        _advisedAt = _tools.GetEffectiveLevel();
        voice.SayHere(Advice);
    }
}
