namespace Kestrum.Modules.PopUpMessages.Data;

/// <summary>Asks for a short message that rises from a place on the screen.</summary>
internal class ShowPopUpRequest(MessageType messageType, Vector3 position)
{
    public MessageType MessageType => messageType;

    /// <summary>Where it starts: a point of the window, in pixels.</summary>
    public Vector3 Position => position;
}
