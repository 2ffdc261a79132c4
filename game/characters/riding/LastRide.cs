namespace GameCore.Gameplay.Riding;

/// <summary>
/// Whoever rides out rides in, through a gate, by the map, and when the game has ended in the saddle. Whoever has left his horse a few steps away
/// finds her there.
/// </summary>
public sealed class LastRide(MountHub hub) : Component
{
    private const float LookEvery = 0.5f; // seconds
    private const float AFewSteps = 12, Elsewhere = 1; // metres

    private ILevelsService _levels = null!;
    private ISaveService _saves = null!;
    private IPlayer _player = null!;
    private RideSaveData _record = null!;
    private string _scene = "";
    private bool _isOnJourney;

    private RidingHorseActor? Horse => hub.RidingHorseActor;

    protected override void OnStarted()
    {
        _record = _saves.Load<RideSaveData>(RideSaveData.Key);
        _levels.SceneChanged += Leave;
        Run(Accompany());
    }

    protected override void OnDestroyed() => _levels.SceneChanged -= Leave;

    [Inject]
    private void Construct(ILevelsService levels, ISaveService saves, IPlayer player, Scene scene)
    {
        _levels = levels;
        _saves = saves;
        _player = player;
        _scene = scene.Name;
    }

    private IEnumerator<Wait> Accompany()
    {
        while (_player.CurrentMoveController == null) yield return Wait.Frame; // he is not ready yet
        if (Horse is { } horse) Meet(horse);
        while (!_isOnJourney)
        {
            Note();
            yield return Wait.Seconds(LookEvery);
        }
    }

    private void Meet(RidingHorseActor horse)
    {
        var rider = _player.MoveController.Transform;
        if (_record.IsRiding) horse.CarryOn((Player)_player);
        else if (_record.Left.TryGetValue(_scene, out var left) && Vector3.Distance(left, rider.Position) < AFewSteps)
            horse.NavMeshNavigator.SetToNavMesh(left);
    }

    private void Note()
    {
        var isRiding = Horse is { RidingMoveController.IsMounted: true } or { Wish.IsOpen: true };
        var hasMoved = Horse is { IsStanding: true } horse
            && !(_record.Left.TryGetValue(_scene, out var left) && Vector3.Distance(left, horse.Object.Position) < Elsewhere);
        if (isRiding == _record.IsRiding && !hasMoved) return;
        _record.IsRiding = isRiding;
        if (hasMoved) _record.Left[_scene] = Horse!.Object.Position;
        _saves.Save(RideSaveData.Key, _record);
    }

    /// <summary>What happens to them behind the loading screen does not count.</summary>
    private void Leave(string nextScene) => _isOnJourney = true;
}
