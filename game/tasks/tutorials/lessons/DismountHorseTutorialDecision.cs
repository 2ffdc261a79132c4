namespace GameCore.Gameplay.Tasks;

public sealed class DismountHorseTutorialDecision(DismountHorseTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud, World world)
    : ButtonTutorialDecision(scenario, unmaskService, hud.DismountButton)
{
    protected override void Teach()
    {
        if (world.Find<MountHub>() is { IsMounted: true }) base.Teach();
        else Complete();
    }
}
