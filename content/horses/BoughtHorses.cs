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
    private const float FromAfar = 5.5f; // metres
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
            if (World.Find<MountHub>() is not { } hub)
            {
                yield return Wait.UntilEnd(Run(Object.Get<OwnWords>().SayInTime(() => $"{horse.Personal.Name} waits for me outside!")));
                yield break;
            }
            yield return Wait.UntilEnd(World.Find<BackInSaddle>()!.LetRiderOff(() => !isOver));
            var view = Show(horse, hub.RidingHorseActor?.Object);
            hub.Feel?.Apply(view.Object);
            var effects = Object.Container.Get<Studio>().Kit.Effects;
            yield return Wait.UntilEnd(Friendship.Begin(Object, view, horse.Personal.Name, effects, onOver: () => isOver = IsLast));
            _stable.WelcomeHorse(horse.UniqueID);
            view.Leave(_wayHome, () => _pool.Despawn(view));
        }
    }

    private LooseHorse Show(HorseSaveData horse, SceneObject? own)
    {
        var rider = _player.MoveController.Transform.Position;
        var spot = FindEntrance(rider, side: own?.Position.X > rider.X ? -1 : 1); // beside his own she would be hard to make out
        return (LooseHorse)_horses.CreateHorseActor(Object.Container.Get<HorseTemplates>().Loose, new(Object, spot, Angles.Look(rider - spot)), horse);
    }

    /// <summary>In the picture, with nothing between it and the player.</summary>
    private Vector3 FindEntrance(Vector3 rider, int side)
    {
        var ways = World.Space.Ways;
        foreach (var away in RestingPlaces.Directions(Angles.YawOf(side * Vector3.UnitX)))
            if (rider + away * FromAfar is var spot && ways.IsFree(spot) && ways.IsStraight(rider, spot)) return spot;
        return ways.NearestFree(rider + side * Vector3.UnitX * FromAfar);
    }
}
