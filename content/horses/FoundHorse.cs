using Content.Art;
using Content.Tables;
using Content.Talkers;

namespace Content.Horses;

/// <summary>
/// A horse that was found, or a foal at pasture, as it is met in a scene while nobody rides it: it comes along until it is home, and there it stands. It
/// only shows what the stable knows, so it may break off anywhere.
/// </summary>
/// <param name="belongs">Whether it is that one, or one of those for whom there is room.</param>
/// <param name="looseHorse">What it is made of.</param>
/// <param name="home">Where it stands; none in a scene where it is not at home.</param>
/// <param name="wayHome">The mission in which it is taken there, if it was found elsewhere.</param>
/// <param name="stables">Their door, if the scene has one. Whoever has just seen the horse inside sees it come out.</param>
internal sealed class FoundHorse(Predicate<HorseSaveData> belongs, Template looseHorse, SceneObject? home, string? wayHome, Vector3? stables)
    : Component, IHorseHome
{
    private const float Every = 0.25f; // seconds
    private const float NearHome = 16, BehindRider = 3.5f, Close = 3; // metres
    private const float Stays = 4; // seconds with its new friend, before it trots home
    private const float BeforeDoor = 4, Through = 1.2f; // metres from it, and seconds from one horse to the next

    private IStableService _stable = null!;
    private IHorseFactory _horses = null!;
    private IPoolService _pool = null!;
    private ITaskService _tasks = null!;
    private IPlayer _player = null!;
    private Sayings _sayings = null!;
    private SceneLoader _loader = null!;
    private LooseHorse? _view;
    private HorseSaveData? _record;
    private BreedingSpot? _pen;
    private SceneObject? _room;
    private Routine _meeting;
    private bool _comesAlong, _comesOut;

    /// <summary>The stable has it, and it is neither ridden nor seen in the foal pen.</summary>
    private bool IsFree => _record is { Personal.IsAtHome: true } && IsTaken && _pen?.Find(_record.UniqueID) == null;

    private bool IsTaken => _record != null && _stable.ContainsHorse(_record.UniqueID);

    private bool AreStablesOpen => _tasks.ContainsTask(MissionTable.Giving(GiftKind.Button, "Stables").Id);

    /// <summary>The rider has just come from there.</summary>
    private bool WasInStables => IsFree && home != null && !_comesAlong
        && stables is { } door && Vector3.Distance(_player.MoveController.Transform.Position, door) < BeforeDoor;

    /// <summary>Its figure, if that is the one who stands here.</summary>
    public SceneObject? Find(HorseSaveData one) => one == _record ? _view?.Object : null;

    /// <summary>It has just been set free.</summary>
    public void Meet(LooseHorse view)
    {
        _view = view;
        _meeting = Run(GetAcquainted(view));
    }

    public bool Receive(HorseSaveData one, LooseHorse view)
    {
        if (home == null || one != _record && (!belongs(one) || IsTaken)) return false;
        Leave();
        _record = one;
        _view = view;
        GoOn(view);
        return true;
    }

    /// <summary>Before the scene's missions begin, as its coming home is done by being there.</summary>
    protected override void OnCreated() => _comesAlong = wayHome != null && !_tasks.ContainsTask(wayHome);

    protected override void OnStarted()
    {
        _pen = World.Find<BreedingSpot>();
        if (_comesAlong || home != null) Run(Live());
    }

    [Inject]
    private void Construct(
        IStableService stable, IHorseFactory horses, IPoolService pool, ITaskService tasks, IPlayer player, Sayings sayings, SceneLoader loader)
    {
        _loader = loader;
        _sayings = sayings;
        _stable = stable;
        _tasks = tasks;
        _horses = horses;
        _pool = pool;
        _player = player;
    }

    private IEnumerator<Wait> GetAcquainted(LooseHorse view)
    {
        FindRecord();
        yield return Wait.UntilEnd(Friendship.Begin(Object, view, _record!.Personal.Name, Object.Container.Get<Studio>().Kit.Effects));
        if (!AreStablesOpen) Say(() => _sayings.Next([TellHowToRide()])); // it wears a saddle, and whoever sees that wants to get on
        if (!_comesAlong) yield return Wait.Seconds(Stays);
        GoOn(view);
    }

    private void Say(Func<string> words) => Run(World.Find<OwnWords>()!.SayInTime(words, () => _view?.Object));

    private IEnumerator<Wait> Live()
    {
        yield return Wait.Frame; // the rider is only just arriving
        FindRecord();
        if (_comesOut = WasInStables)
        {
            while (_loader.LoadingState != LoadingState.FullLoaded) yield return Wait.Frame;
            yield return Wait.Seconds(Through * (1 + World.All<FoundHorse>().IndexOf(this)));
        }
        for (; ; _comesOut = false)
        {
            if (!_meeting.IsRunning) Look();
            yield return Wait.Seconds(Every);
        }
    }

    private void FindRecord() =>
        _record = Array.Find(_stable.GetAllHorses(), one => belongs(one) && World.Find<FoundHorse>(other => other != this && other._record == one) == null);

    private void Look()
    {
        if (!IsFree) Leave();
        else if (_view == null) Appear();
        else if (_comesAlong && home != null && Vector3.Distance(_view.Object.Position, home.Position) < NearHome)
        {
            _comesAlong = false;
            GoOn(_view);
        }
    }

    private void Appear()
    {
        var rider = _player.MoveController.Transform;
        var spot = _comesAlong ? World.Space.Ways.NearestFree(rider.Position - rider.Forward * BehindRider)
            : _comesOut ? World.Space.Ways.NearestFree(stables!.Value) : home!.Position;
        var view = _horses.CreateHorseActor(looseHorse, new(Object, spot, (_comesAlong ? rider : home!).Rotation), _record!);
        _view = (LooseHorse)view;
        if (!_comesAlong && !_comesOut) Settle();
        else GoOn(_view);
        if (_comesAlong && home != null) Say(() => $"Welcome home, {_record!.Personal.Name}!");
    }

    private void GoOn(LooseHorse view)
    {
        if (_comesAlong) view.ComeAlong();
        else view.GoHome(home!, Arrive);
    }

    /// <summary>It is glad to be there, so that nobody thinks it has got lost on the way.</summary>
    private void Arrive()
    {
        Settle();
        _view!.Object.Get<HorseGreeting>().Greet();
    }

    /// <summary>
    /// From now on it stands there, nobody walks through it, and it is glad about visits. What the rider says of it belongs to the place,
    /// since its figure may later be that of another horse.
    /// </summary>
    private void Settle()
    {
        _room ??= home!.AddChild("Room").With(new Obstacle { Shape = Shape.Box(0.7f, 1.6f, 1.9f) }, new WouldLikeToRide(TellHowToRide, () => _view?.Object));
        _room.Active = true;
        if (_view!.Object.Find<HorseGreeting>() == null)
            _view.Object.Add(new HorseGreeting(Object.Container.Get<Studio>().Kit.Effects) { Near = Close });
    }

    private string TellHowToRide() => AreStablesOpen
        ? $"Ride {_record!.Personal.Name}? I choose that under \"Horses\"."
        : $"{_record!.Personal.Name} will carry me once the stables are open.";

    private void Leave()
    {
        if (_view is { } view) _pool.Despawn(view.Object);
        _view = null;
        if (_room != null) _room.Active = false;
    }
}
