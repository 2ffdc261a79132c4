namespace GameCore.Gameplay.Tasks;

/// <summary>Bringing a machine what it works with, once it has run out.</summary>
internal sealed class MachineFeeding(ResourceConvertor machine, Fetching ware, InteractableArea delivery) : IMaking
{
    private bool _isUnderWay;

    public bool IsRunning => !machine.InputHolder.IsEmpty;

    public bool IsLoaded => ware.IsCarried && !machine.InputHolder.IsFull;

    public SceneObject? GetNextStop()
    {
        if (IsLoaded) return ware.IsLoading ? ware.GetSource() : delivery.Object;
        if (!IsRunning && machine.OutputHolder.IsEmpty) _isUnderWay = true;
        else _isUnderWay &= ware.IsCarried && !machine.InputHolder.IsFull;
        if (!_isUnderWay) return null;
        return ware.GetSource();
    }
}
