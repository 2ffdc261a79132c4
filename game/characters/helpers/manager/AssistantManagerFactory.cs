/*
 * Spawns the manager from the pool below her world holder, gives her the workplaces as context and
 * then sets her onto the navigation mesh there.
 */
namespace GameCore.Gameplay.AI;

public sealed class AssistantManagerFactory : ActorFactory
{
    /// <summary>
    /// Filled by Construct, which has to run before Create.
    /// </summary>
    private IPoolService _poolService = null!;

    public required Template AssistantManagerTemplate { get; init; }

    /// <summary>Where she appears, and what she hangs below.</summary>
    public required SceneObject AssistantManagerWorldHolder { get; init; }

    public required IReadOnlyList<AssistantWorkplaceVolume> InteractionPlaces { get; init; }

    /// <summary>Whether the mission with which she comes is done.</summary>
    public required Func<bool> IsUnlocked { get; init; }

    /// <summary>
    /// Asks the delegate anew on each call, so nothing here has to be told when the mission is
    /// done.
    /// </summary>
    public override bool IsCanCreate() => IsUnlocked();

    public override IActor Create()
    {
        var home = AssistantManagerWorldHolder;
        var manager = _poolService.Spawn<IActor>(AssistantManagerTemplate, home.Position, Quaternion.Identity, home);
        manager.Initialize(new AssistantManagerContext(InteractionPlaces));
        manager.Object.Get<NavMeshNavigator>().SetToNavMesh(home.Position);
        return manager;
    }

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
