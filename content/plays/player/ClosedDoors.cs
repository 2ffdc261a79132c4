namespace Content.Plays;

/// <summary>For as long as it lasts nobody leaves the scene, wherever he is put or rides.</summary>
internal sealed class ClosedDoors : IDisposable
{
    private readonly List<LoadLevelInteractionBehavior> _doors;

    public ClosedDoors(World world)
    {
        _doors = world.All<LoadLevelInteractionBehavior>().FindAll(static door => door.ActivityState == ActivityState.Active);
        foreach (var door in _doors) door.SetActivityState(ActivityState.Inactive);
    }

    public void Dispose()
    {
        foreach (var door in _doors) door.SetActivityState(ActivityState.Active);
    }
}
