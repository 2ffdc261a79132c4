namespace GameCore.UI.Buttons.Visuals;

/// <summary>Shows an object only while the control answers, or only while it does not.</summary>
internal sealed class ObjectVisualTouchHandler(SceneObject target, bool invert = false) : IVisualTouchHandler
{
    public void SetInteractable(bool interactable) => target.Active = interactable != invert;
}
