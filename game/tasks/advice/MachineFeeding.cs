namespace GameCore.Gameplay.Tasks;

/// <summary>Bringing a machine what it works with, once it has run out.</summary>
internal sealed class MachineFeeding(ResourceConvertor machine, Fetching ware, InteractableArea delivery) : IMaking
{
    public bool IsRunning => !machine.InputHolder.IsEmpty;

    public bool IsLoaded => ware.IsCarried && !machine.InputHolder.IsFull;

    public SceneObject? Delivery => delivery.Object;

    public SceneObject? GetNextStop()
    {
        if (IsLoaded) return ware.IsLoading ? ware.GetSource() : delivery.Object;
        return !IsRunning && machine.OutputHolder.IsEmpty ? ware.GetSource() : null;
    }
}
