namespace GameCore.Gameplay.Tasks;

/// <summary>Comes when the rider has arrived where he is to work. Who gets off before that needs no lesson.</summary>
public sealed class DismountHorseTutorialDecision(
    DismountHorseTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud, IPlayer player, IToolService tools, World world)
    : ButtonTutorialDecision(scenario, unmaskService, hud.DismountButton)
{
    private Routine _ride;

    protected override void Teach() => _ride = world.Routines.Start(TeachOnArrival(), hud.DismountButton.Object);

    protected override void LetGo()
    {
        _ride.Stop();
        base.LetGo();
    }

    private IEnumerator<Wait> TeachOnArrival()
    {
        var rider = new RiderAtWork(world, player, tools);
        while (rider.IsMounted && !rider.Waits) yield return Wait.Frame;
        if (rider.IsMounted) base.Teach();
        else Complete();
    }
}
