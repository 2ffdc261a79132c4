using Content.Art;
using Content.Scenes;
using Content.Talkers;

namespace Content.Horses;

/// <summary>
/// Who was bought comes to the player as soon as he looks at the game again, and becomes his own like any other horse. Then she trots off to the stables.
/// She does not come into them: whoever is indoors hears that she waits.
/// </summary>
internal sealed class BoughtHorses(Scenery scenery) : Component
{
    private const float Furthest = 5.5f, Stride = 0.5f; // metres
    private const float Breath = 0.6f; // seconds: one screen may follow another

    private IStableService _stable = null!;
    private IHorseFactory _horses = null!;
    private IPoolService _pool = null!;
    private IPlayer _player = null!;
    private IMessagingClient _messages = null!;
    private Spotlight _spotlight = null!;
    private SceneLoader _loader = null!;
    private SceneObject _wayHome = null!;
    private Routine _welcome;

    private bool IsAway => _loader.LoadingState != LoadingState.FullLoaded || _spotlight.IsElsewhere;

    private HorseSaveData? Expected => Array.Find(_stable.GetAllHorses(), static horse => horse.Personal.IsExpected);

    private bool IsLast => _stable.GetAllHorses().Count(static horse => horse.Personal.IsExpected) == 1;

    protected override void OnStarted()
    {
        _wayHome = Object.AddChild("Way home", scenery.Marks.Find(static mark => mark.What is nameof(LevelEnum.Stables) or nameof(LevelEnum.Ranch))!.Position);
        _messages.Subscribe<AddNewHorseMessage>(Expect, SubscriptionType.Disposable);
        Expect(default);
    }

    protected override void OnDestroyed() => _messages.Unsubscribe<AddNewHorseMessage>(Expect);

    [Inject]
    private void Construct(
        IStableService stable, IHorseFactory horses, IPoolService pool, IPlayer player, IMessagingClient messages, Spotlight spotlight, SceneLoader loader)
    {
        _stable = stable;
        _horses = horses;
        _pool = pool;
        _player = player;
        _messages = messages;
        _spotlight = spotlight;
        _loader = loader;
    }

    private void Expect(AddNewHorseMessage message)
    {
        if (!_welcome.IsRunning && Expected != null) _welcome = Run(Welcome());
    }

    private IEnumerator<Wait> Welcome()
    {
        var isOver = false;
        while (Expected is { } horse)
        {
            for (var free = 0f; free < Breath; free = IsAway ? 0 : free + World.Clock.Delta) yield return Wait.Frame;
            if (World.Find<MountHub>() == null)
            {
                yield return Wait.UntilEnd(Run(Object.Get<OwnWords>().SayInTime(() => $"{horse.Personal.Name} waits for me outside!")));
                yield break;
            }
            yield return Wait.UntilEnd(World.Find<BackInSaddle>()!.LetRiderOff(() => !isOver));
            var view = Make(horse);
            yield return Wait.UntilEnd(Befriend(view, horse.Personal.Name, onOver: () => isOver = IsLast));
            _stable.WelcomeHorse(horse.UniqueID);
            view.Leave(_wayHome, () => _pool.Despawn(view));
        }
    }

    /// <summary>Her figure. She is brought into the picture once it is known from which side.</summary>
    internal LooseHorse Make(HorseSaveData horse) =>
        (LooseHorse)_horses.CreateHorseActor(
            Object.Container.Get<HorseTemplates>().Loose, new(Object, _player.MoveController.Transform.Position, Quaternion.Identity), horse);

    /// <summary>She comes to the player and becomes his own.</summary>
    internal Routine Befriend(LooseHorse view, string name, Action? onOver = null) =>
        Friendship.Begin(Object, view, name, Object.Container.Get<Studio>().Kit.Effects, onPlaced: meeting => Enter(view, meeting), onOver);

    /// <summary>From as far away as she comes straight to him, with no other horse between.</summary>
    private void Enter(LooseHorse view, Meeting meeting)
    {
        var (ways, body) = (World.Space.Ways, view.Object.Get<Bulk>());
        var spot = meeting.Rider - meeting.Ahead * HorseHello.NoseToCheek;
        for (var away = HorseHello.NoseToCheek; away < Furthest; away += Stride)
        {
            var next = meeting.Rider - meeting.Ahead * away;
            if (!ways.IsFree(next) || !ways.IsStraight(meeting.Rider, next) || body.MeetsOther(next, meeting.Ahead)) break;
            spot = next;
        }
        view.Object.Place(spot.WithY(World.Space.HeightAt(spot)), Angles.Look(meeting.Ahead));
        World.Find<MountHub>()!.Feel?.Apply(view.Object);
    }
}
