namespace GameCore.Gameplay.Tasks;

public sealed class ForestButtonTutorialDecision(ForestButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IHud hud, Scene scene)
    : ButtonTutorialDecision(scenario, unmaskService, hud.ForestButton)
{
    /// <summary>Who has come there by himself would only be sent back by it.</summary>
    protected override void Teach()
    {
        if (scene.Name == nameof(LevelEnum.Forest)) Complete();
        else base.Teach();
    }
}
