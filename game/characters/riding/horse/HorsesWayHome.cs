/*
 * Shows a horse walking between places as a pooled LooseHorse. The hub's OnLeaving fills _left,
 * and IsWalkingIn, asked about a horse and its stand, uses that to start the walk and to end it
 * when it takes too long. Send works the other way: the horse either becomes the player's default
 * mount, or walks to a home that receives it, or leaves by the door.
 */
namespace GameCore.Gameplay.AI;

/// <summary>Horses trot home on their own legs. The one that the player rode until then stays with him.</summary>
public sealed class HorsesWayHome : Component, IHorsesWayHome
{
    private const float JustNow = 0.5f, Patience = 7; // seconds
    private const float Near = 9; // metres: one that waits elsewhere is there at once

    private IHorseFactory _horses = null!;
    private IPoolService _pools = null!;
    private IStableService _stable = null!;
    private MountHub? _hub;
    private LooseHorse? _comer;
    private (string HorseID, Vector3 Position, Quaternion Rotation, double At) _left = ("", default, default, 0); // the one that the player had until then
    /// <summary>
    /// Outlives _comer: HasWalkedIn still needs it once the walker is despawned, and Send clears
    /// it.
    /// </summary>
    private string _comerID = "";
    private double _patientUntil;

    public required Template HorseTemplate { get; init; }

    /// <summary>Where those go who have no place of their own on the ranch.</summary>
    public required SceneObject Door { get; init; }

    public bool IsAnyoneOnTheWay => _hub is { RidingHorseActor: not null } && !_stable.HasDefaultHorse();

    public bool IsAnyoneSeenOff => World.Find<LooseHorse>(static horse => horse.IsLookedAfter) != null;

    public bool IsWalkingIn(HorseSaveData horse, SceneObject stand)
    {
        // Left at 100.0 and asked at 100.4, with the stand 8 metres off, it walks; asked at 100.5,
        // or with the stand 9 metres off, it does not.
        if (_left.HorseID == horse.UniqueID && World.Clock.RealTime < _left.At + JustNow && Vector3.Distance(_left.Position, stand.Position) < Near)
            Begin(horse, stand);
        // Ends a walk that outlasts its patience, so the answer below turns false even if GoHome
        // never reports back.
        if (_comer != null && _comerID == horse.UniqueID && World.Clock.RealTime > _patientUntil) Arrive();
        return _comer != null && _comerID == horse.UniqueID;
    }

    public bool HasWalkedIn(string horseID) => _comerID == horseID;

    public void Send(HorseSaveData horse, SceneObject from)
    {
        _comerID = "";
        // Without a default horse, the one that FindMount names takes that role and needs no loose
        // double.
        if (!_stable.HasDefaultHorse() && _stable.FindMount() == horse)
        {
            _stable.ChangeDefaultHorse(horse.UniqueID);
            _hub?.RidingHorseActor?.NavMeshNavigator.SetToNavMesh(from.Position);
            _hub?.RidingHorseActor?.Object.Rotation = from.Rotation;
            if (_hub is { WasRidden: true }) World.Find<BackInSaddle>()!.Return();
            return;
        }
        var view = Show(horse, from.Position, from.Rotation);
        // Exists stops at the first home that accepts, so at most one takes the view. If none
        // does, the view goes back to its pool once it has left.
        if (!World.All<IHorseHome>().Exists(home => home.Receive(horse, view))) view.Leave(Door, () => _pools.Despawn(view));
    }

    protected override void OnStarted()
    {
        _hub = World.Find<MountHub>();
        _hub?.OnLeaving += (horseID, horse) => _left = (horseID, horse.Position, horse.Rotation, World.Clock.RealTime);
    }

    [Inject]
    private void Construct(IHorseFactory horses, IPoolService pools, IStableService stable)
    {
        _stable = stable;
        _horses = horses;
        _pools = pools;
    }

    private LooseHorse Show(HorseSaveData horse, Vector3 position, Quaternion rotation)
    {
        var view = (LooseHorse)_horses.CreateHorseActor(HorseTemplate, new(Object, position, rotation), horse);
        view.VisualController.SetGrowingStageImmediately(horse.Personal.GrownStage);
        return view;
    }

    private void Begin(HorseSaveData horse, SceneObject stand)
    {
        _comer = Show(horse, _left.Position, _left.Rotation);
        _comerID = horse.UniqueID;
        // Forgotten at once, so that asking again within the same half second starts no second
        // walk.
        _left.HorseID = "";
        _patientUntil = World.Clock.RealTime + Patience;
        _comer.GoHome(stand, Arrive);
    }

    /// <summary>The pen shows it from then on.</summary>
    private void Arrive()
    {
        _pools.Despawn(_comer!);
        _comer = null;
    }
}
