namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Comes when the rider has arrived where he is to work, and goes once he has read it: he may as well work from the saddle. Then it comes back once.
/// Who gets off before that needs no lesson.
/// </summary>
public sealed class DismountHorseTutorialDecision(
    DismountHorseTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud, IPlayer player, IToolService tools, ITutorialRunner runner,
    World world)
    : ButtonTutorialDecision(scenario, unmaskService, hud.DismountButton)
{
    private const float Reading = 8; // seconds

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
        while (rider.IsMounted && !rider.HasArrived) yield return Wait.Frame;
        if (rider.IsMounted) base.Teach();
        for (var read = 0f; rider.IsMounted && read < Reading && !player.Intent.IsOutOfPicture; read += world.Clock.Delta) yield return Wait.Frame;
        if (rider.IsMounted) runner.Skip();
        else Complete();
    }
}
