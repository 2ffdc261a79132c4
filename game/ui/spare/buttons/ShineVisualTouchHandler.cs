namespace GameCore.UI.Buttons.Visuals;

/// <summary>A control that answers gleams now and then.</summary>
internal sealed class ShineVisualTouchHandler(EffectTweener tweener) : IVisualTouchHandler
{
    public void SetInteractable(bool interactable)
    {
        if (interactable) tweener.Play();
        else tweener.Stop();
    }
}
