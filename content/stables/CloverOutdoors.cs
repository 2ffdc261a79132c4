using Content.Horses;
using Content.Scenes;
using Content.Sounds;
using Content.Talkers;

namespace Content.Stables;

/// <summary>
/// Is seen unless she is ridden or in the foal pen, which she leaves for her own missions. In the last of them she trots ahead of the rider, waits
/// whenever he falls behind, and has the picture to herself when they are there. Whoever has just seen her in her box does not find her outside at once.
/// </summary>
internal sealed class CloverOutdoors(SceneObject figure, string helloId, string missionId, Vector3 goal) : Component, IFrameStep
{
    private const float Ahead = 2.5f, Stride = 0.5f; // metres
    private const float WayRound = 8; // seconds from her box to her window

    private IStableService _stable = null!;
    private ITaskService _tasks = null!;
    private IPlayer _player = null!;
    private ICameraController _camera = null!;
    private ILevelsService _levels = null!;
    private HorseSaveData? _clover;
    private BreedingSpot? _pen;
    private TaskLoader _story = null!;
    private bool _hasSetOff, _isInBox;
    private double _since;

    private Vector3 Rider => _player.MoveController.Transform.Position;

    void IFrameStep.FrameStep(float seconds)
    {
        var mission = _story.CurrentTask?.Objective.UniqueID;
        var inPen = _clover == null ? null : _pen?.Find(_clover.UniqueID);
        var isAwaited = mission == missionId || mission == helloId;
        _isInBox &= !isAwaited && (World.Clock.Time < _since + WayRound || _camera.IsVisibleView(figure.Position));
        if (inPen != null && isAwaited && !_camera.IsVisibleView(inPen.Object.Position))
        {
            _pen!.Despawn(inPen);
            inPen = null;
        }
        figure.Active = _clover is { Personal.IsAtHome: true } && inPen == null && !_isInBox;
        if (_hasSetOff) return;
        if (figure.Active && mission == missionId) SetOff();
        else if (_story.HasJustReached(missionId)) TellOfRoad();
    }

    protected override void OnStarted()
    {
        _clover = Array.Find(_stable.GetAllHorses(), horse => horse.Personal.HorseType == HorseType.Mother);
        _story = World.Find<TaskLoader>()!;
        _pen = World.Find<BreedingSpot>();
        _isInBox = _levels.CameFrom == nameof(LevelEnum.Stables);
        _since = World.Clock.Time;
    }

    [Inject]
    private void Construct(IStableService stable, ITaskService tasks, IPlayer player, ICameraController camera, ILevelsService levels)
    {
        _levels = levels;
        _camera = camera;
        _stable = stable;
        _tasks = tasks;
        _player = player;
    }

    /// <summary>She has not led him there, since he sits on her back.</summary>
    private void TellOfRoad()
    {
        _hasSetOff = true;
        Run(World.Find<OwnWords>()!.SayInTime(static () => "Clover knows where the old coaches went!"));
    }

    private void SetOff()
    {
        _hasSetOff = true;
        var way = new Way();
        var end = World.Space.Ways.NearestFree(goal + CloseUps.Beyond);
        if (!World.Space.Ways.Find(Rider, end, way, isWide: true)) return;
        var line = new Spline([.. way.Corners], isSmooth: false);
        var ahead = MathF.Min(Ahead, line.Length);
        while (ahead < line.Length && figure.Get<Bulk>().MeetsOther(line.At(ahead), line.DirectionAt(ahead))) ahead += Stride;
        figure.Place(line.At(ahead), Angles.Look(line.DirectionAt(ahead).WithY(0)));
        figure.Get<LooseHorse>().LeadTo(end, onArrived: () => Run(ShowRoad()));
        HorseEffects.Cheer.Copy(Object.Container, figure, Vector3.UnitY).Add(new Heard("whinny"));
    }

    private IEnumerator<Wait> ShowRoad()
    {
        figure.TurnTo(Angles.Turn(0, Angles.YawOf(Rider - figure.Position), 0), 1).With(Ease.InOutSine);
        while (!_tasks.ContainsTask(missionId)) yield return Wait.Frame;
        var closeUp = HorseCloseUp.Begin(Object, figure, figure.Position, CloseUps.LostRoad);
        yield return Wait.Seconds(HorseCloseUp.Approach);
        figure.Get<HorseGreeting>().Greet();
        closeUp.Cheer();
    }
}
