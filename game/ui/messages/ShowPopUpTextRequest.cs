namespace Kestrum.Modules.PopUpMessages.Data;

internal sealed class ShowPopUpTextRequest(MessageType messageType, Vector3 position, string messageText) : ShowPopUpRequest(messageType, position)
{
    public string MessageText => messageText;
}
