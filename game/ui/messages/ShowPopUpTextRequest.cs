/*
 * Adds a text to the request, which the service sets only on a message that is IObjectWithText;
 * Over places it at the middle of a control.
 */
namespace Kestrum.Modules.PopUpMessages.Data;

internal sealed class ShowPopUpTextRequest(MessageType messageType, Vector3 position, string messageText) : ShowPopUpRequest(messageType, position)
{
    public string MessageText => messageText;

    /// <summary>Says over a control why a press does nothing.</summary>
    public static ShowPopUpRequest Over(Component control, string text) =>
        new ShowPopUpTextRequest(MessageType.TextMessage, control.Object.Rectangle.OnWindow.Middle.AsVector3(), text);
}
