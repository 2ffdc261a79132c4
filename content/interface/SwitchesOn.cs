namespace Content.Interface;

/// <summary>Stands among tweens for something that moves by itself: to play it is to switch that on.</summary>
internal sealed class SwitchesOn(SceneObject target) : CurveTweenBase
{
    protected override void OnPlay(Action? onComplete)
    {
        target.Active = true;
        onComplete?.Invoke();
    }

    protected override void OnStop() => target.Active = false;
}
