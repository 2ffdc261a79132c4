/*
 * Holds at most one horse actor for the player and keeps it in step with the stable's default
 * horse. Initialize creates it if there is a default horse, and from then on each
 * ChangeDefaultHorseMessage leads to a new actor, a new look for the present one, or its removal.
 * Removal waits until a mounted rider is off, so two flags carry the request from Remove to Leave,
 * and Change may withdraw it in between. Injection has to come before Initialize, which already
 * uses the stable and the messages.
 */
namespace GameCore.Gameplay.Riding;

/// <summary>Keeps the player's horse in the scene: it comes when there is one to ride, changes its look with it, and leaves with it.</summary>
public sealed class MountHub : Component
{
    private IStableService _stable = null!;
    private IPoolService _pool = null!;
    private IHorseFactory _horses = null!;
    private IHorseStyleGeneratorService _looks = null!;
    private IMessagingClient _messages = null!;
    private Wardrobe _wardrobe = null!;
    private HorseVisualStyle? _look;
    private string _horseID = "";
    /// <summary>
    /// The first is the wish to remove the horse, which a new choice withdraws; the second says
    /// that a removal has begun and Leave has not ended it yet.
    /// </summary>
    private bool _isNeedDestroy, _isDestroying;

    public required Template RidingHorseActorTemplate { get; init; }

    /// <summary>Where the horse is at home.</summary>
    public required SceneObject WorldHolder { get; init; }

    public SceneObject? SaddleStand { get; init; }

    /// <summary>How a new horse makes its entrance.</summary>
    public HorseVfxFeel? Feel { get; init; }

    public RidingHorseActor? RidingHorseActor { get; private set; }

    /// <summary>He sat on the horse that left last.</summary>
    public bool WasRidden { get; private set; }

    /// <summary>The player has no horse any more. Tells which it was, and where it stands.</summary>
    public event Action<string, SceneObject>? OnLeaving;

    /// <summary>
    /// Without a horse the comparison is null == true, so this is false and LetRiderOff ends at
    /// once.
    /// </summary>
    public bool IsMounted => RidingHorseActor?.RidingMoveController.IsMounted == true;

    public SceneObject MountPoint => RidingHorseActor?.RidingMoveController.MountPoint ?? WorldHolder;

    public void Initialize()
    {
        if (_stable.HasDefaultHorse()) Create();
        _messages.Subscribe<ChangeDefaultHorseMessage>(Change, SubscriptionType.Disposable);
    }

    /// <summary>Ends when the player stands on his own feet.</summary>
    public IEnumerator<Wait> LetRiderOff()
    {
        RidingHorseActor?.RidingMoveController.Dismount();
        while (IsMounted) yield return Wait.Frame;
    }

    protected override void OnDestroyed()
    {
        _messages.Unsubscribe<ChangeDefaultHorseMessage>(Change);
        _messages.Unsubscribe<HorseDismountedMessage>(Leave);
    }

    [Inject]
    private void Construct(IStableService stable, IPoolService pool, IHorseFactory horses, IHorseStyleGeneratorService looks, IMessagingClient messages,
        Wardrobe wardrobe)
    {
        _wardrobe = wardrobe;
        _stable = stable;
        _pool = pool;
        _horses = horses;
        _looks = looks;
        _messages = messages;
    }

    /// <summary>
    /// Takes the stable's default horse, whatever ID a message named, and throws if there is none.
    /// The look is kept because Change derives the next one from it.
    /// </summary>
    private void Create()
    {
        if (!_stable.TryGetDefaultHorse(out var horse)) throw new InvalidOperationException("Default horse doesn't exist");
        _horseID = horse.UniqueID;
        _look = _looks.GenerateStyleFrom(horse);
        RidingHorseActor = (RidingHorseActor)_horses.CreateHorseActor(
            RidingHorseActorTemplate,
            new(WorldHolder, WorldHolder.Position, WorldHolder.Rotation),
            _look);
        _wardrobe.Dress(RidingHorseActor.VisualController, horse.UniqueID);
        RidingHorseActor.VisualController.SetGrowingStageImmediately(horse.Personal.GrownStage);
        RidingHorseActor.Initialize(new RidingHorseContext { DefaultLocation = WorldHolder, SeatLocation = SaddleStand });
        RidingHorseActor.NavMeshNavigator.SetToNavMesh(WorldHolder.Position);
    }

    private void Change(ChangeDefaultHorseMessage message)
    {
        if (string.IsNullOrWhiteSpace(message.UniqueID))
        {
            Remove();
            return;
        }
        // Withdraws a removal that still waits for the rider: Leave then finds the flag down and
        // keeps the actor, which has got its new look below. An unknown ID withdraws it too, but
        // changes nothing else.
        _isNeedDestroy = false;
        if (RidingHorseActor == null)
        {
            Create();
            Feel?.Apply(RidingHorseActor?.Object);
        }
        else if (!_stable.TryGetHorse(message.UniqueID, out var horse)) World.Log.Error("The Horse ID is invalid");
        else
        {
            _horseID = horse.UniqueID;
            RidingHorseActor.VisualController.SetGrowingStageImmediately(horse.Personal.GrownStage);
            RidingHorseActor.VisualController.SetVisualStyle(_looks.ChangeVisualStyle(_look!, horse));
            _wardrobe.Dress(RidingHorseActor.VisualController, horse.UniqueID);
        }
    }

    private void Remove()
    {
        _isNeedDestroy = true;
        // While a removal waits, a second request only raises the flag again; going on would
        // subscribe Leave twice.
        if (RidingHorseActor == null || _isDestroying) return;
        _isDestroying = true;
        // Noted now, because by the time Leave runs he is off.
        WasRidden = IsMounted;
        if (WasRidden)
        {
            // Subscribed before the request goes out, so that an answer given during Publish is
            // not missed.
            _messages.Subscribe<HorseDismountedMessage>(Leave, SubscriptionType.Disposable);
            _messages.Publish(new HorseDismountRequestMessage());
        }
        else Leave(default);
    }

    /// <summary>Once nobody sits on it, and if no other horse has taken its place meanwhile.</summary>
    private void Leave(HorseDismountedMessage message)
    {
        _messages.Unsubscribe<HorseDismountedMessage>(Leave);
        if (_isNeedDestroy && RidingHorseActor is { } horse)
        {
            // Cleared first, so listeners to OnLeaving already find the hub without a horse, and
            // despawned last, so they can still read where it stands.
            RidingHorseActor = null;
            OnLeaving?.Invoke(_horseID, horse.Object);
            _pool.Despawn(horse);
        }
        _isNeedDestroy = false;
        _isDestroying = false;
    }
}
