/*
 * Makes one object of each listed state through the container, which fills its constructor, and
 * keys it by its type. A new state has to be listed here.
 */
namespace GameCore.Gameplay.Breeding;

internal sealed class BreedingSpotStatesFactory(Container container)
{
    private static readonly Type[] States =
    [
        typeof(InitialBreedingSpotState),
        typeof(BreedingSpotState),
        typeof(GrownSuperiorBreedingSpotState),
        typeof(GrowingBreedingSpotState),
        typeof(SkipGrowingSpotState),
        typeof(ReadyToPickupBreedingSpotState),
    ];

    public Dictionary<Type, IExitableState> CreateStates() => States.ToDictionary(state => state, state => (IExitableState)container.Make(state));
}
