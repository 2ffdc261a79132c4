/*
 * Spawns a helper from the pool at the holder, gives it its context, sets it on the navigation
 * mesh and binds it to each work place. Create without a type draws a variant by chance, while
 * AssistantSpawner passes the stored one.
 */
using AssistantType = GameCore.Gameplay.AI.AssistantData.AssistantType;

namespace GameCore.Gameplay.AI;

/// <summary>Hires helpers of one kind for certain places.</summary>
public abstract class AssistantFactory : ActorFactory
{
    private IPoolService _poolService = null!;

    public IReadOnlyList<AssistantData> AssistantsData { get; init; } = [];

    public IReadOnlyList<IInteractablePlace> WorkPlaces { get; init; } = [];

    /// <summary>Where they appear and rest, and what they hang below.</summary>
    public required SceneObject AssistantWorldHolder { get; init; }

    public override bool IsCanCreate() => true;

    public override IActor Create() => Create(AssistantsData.GetRandom(World.Chance)!.Type);

    public IActor Create(AssistantType type)
    {
        // First throws when no entry has the type, so AssistantsData must cover any type that is
        // asked for, also one loaded from a save.
        var template = AssistantsData.First(one => one.Type == type).Template;
        var assistant = _poolService.Spawn<IActor>(template, AssistantWorldHolder.Position, Quaternion.Identity, AssistantWorldHolder);
        // An Assistant casts this context to its own TContext, so MakeContext has to return that
        // type.
        assistant.Initialize(MakeContext());
        assistant.Object.Get<NavMeshNavigator>().SetToNavMesh(AssistantWorldHolder.Position);
        foreach (var place in WorkPlaces) place.BindAssistant(assistant);
        return assistant;
    }

    protected abstract IActorContext MakeContext();

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;
}
