namespace GameCore.Gameplay.Tasks;

/// <summary>Whoever goes on with his horse has no need of the way out, and the next key is to press what he looks at.</summary>
public sealed class StablesCloseButtonTutorialDecision(StablesCloseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IStablesUI stablesUI)
    : ButtonTutorialDecision(scenario, unmaskService, stablesUI.CloseButton, stablesUI)
{
    private readonly BaseButtonUI[] _care = [stablesUI.FeedButton, stablesUI.PetButton, stablesUI.BrushButton];

    protected override void Teach()
    {
        foreach (var button in _care) button.OnClicked += Complete;
        base.Teach();
    }

    protected override void LetGo()
    {
        foreach (var button in _care) button.OnClicked -= Complete;
        base.LetGo();
    }
}
