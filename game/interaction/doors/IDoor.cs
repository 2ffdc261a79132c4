/*
 * Lets DoorsInteractable drive sliding and swinging doors alike.
 */
namespace GameModules.InteractableSystem;

public interface IDoor
{
    /// <summary>For whoever comes.</summary>
    void Open(IInteractionEntity entity);

    void Close();
}
