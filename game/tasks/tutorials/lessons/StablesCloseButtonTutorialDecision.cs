namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Once his horse has had her first bite. Whoever goes on with her or has left by then has no need of the way out, and the next key is to press what
/// he looks at.
/// </summary>
public sealed class StablesCloseButtonTutorialDecision(StablesCloseButtonTutorialScenario scenario, IUnmaskUIService unmaskService, IStablesUI stablesUI)
    : ButtonTutorialDecision(scenario, unmaskService, stablesUI.CloseButton, stablesUI)
{
    private const float FirstBite = 2; // seconds

    private readonly BaseButtonUI[] _care = [stablesUI.FeedButton, stablesUI.PetButton, stablesUI.BrushButton];
    private Tween _meal;

    protected override void Teach()
    {
        foreach (var care in _care) care.OnClicked += Complete;
        stablesUI.OnHide += Leave;
        _meal = stablesUI.CloseButton.World.Tweens.Call(FirstBite, ShowWayOut).TiedTo(stablesUI.CloseButton.Object);
    }

    protected override void LetGo()
    {
        _meal.Stop();
        stablesUI.OnHide -= Leave;
        foreach (var care in _care) care.OnClicked -= Complete;
        base.LetGo();
    }

    private void ShowWayOut()
    {
        stablesUI.OnHide -= Leave;
        base.Teach();
    }

    private void Leave(UIRootElementMono screen) => Complete();
}
