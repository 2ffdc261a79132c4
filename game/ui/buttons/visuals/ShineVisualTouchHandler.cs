namespace GameCore.UI.Buttons.Visuals;

/// <summary>A control that answers gleams now and then.</summary>
public sealed class ShineVisualTouchHandler(Shine shine) : IVisualTouchHandler
{
    public void SetInteractable(bool interactable)
    {
        if (interactable) shine.Play();
        else shine.Stop();
    }
}
