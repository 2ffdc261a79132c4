/*
 * Lets callers switch a control's answering and hear of touches.
 */
namespace GameModules.UIButton.Core;

public interface ITouchHandler
{
    bool Interactable { get; set; }

    event Action? OnTouched;
}
