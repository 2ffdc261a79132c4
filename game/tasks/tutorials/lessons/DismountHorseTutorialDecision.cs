namespace GameCore.Gameplay.Tasks;

public sealed class DismountHorseTutorialDecision(DismountHorseTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud, World world)
    : ButtonTutorialDecision(scenario, unmaskService, hud.DismountButton)
{
    public override void Play()
    {
        if (world.Find<MountHub>() is { IsMounted: true }) base.Play();
        else Complete();
    }
}
