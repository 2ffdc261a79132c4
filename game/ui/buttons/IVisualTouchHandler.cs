namespace GameModules.UIButton.Core;

/// <summary>Shows what a control does when it is touched.</summary>
public interface IVisualTouchHandler
{
    void SetInteractable(bool interactable);
}
