namespace Content.Plays;

/// <summary>For as long as it lasts no door leads the rider away, no screen opens, and no work takes him off his horse.</summary>
internal sealed class LeftAlone : IDisposable
{
    private readonly World _world;

    public LeftAlone(World world)
    {
        _world = world;
        Touch(false);
    }

    public void Dispose() => Touch(true);

    private void Touch(bool isOn)
    {
        var rider = _world.Find<Player>()!;
        if (isOn) rider.Interactor.Enable();
        else rider.Interactor.Disable();
        _world.Find<RidingHorseActor>()!.RidingMoveController.Hooves.Enabled = isOn;
    }
}
