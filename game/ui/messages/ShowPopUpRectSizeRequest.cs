/*
 * Adds a size to the request, which PopUpMessageService passes to Show along with the position.
 */
namespace Kestrum.Modules.PopUpMessages.Data;

internal sealed class ShowPopUpRectSizeRequest(MessageType messageType, Vector3 position, Vector2 rectSize) : ShowPopUpRequest(messageType, position)
{
    public Vector2 RectSize => rectSize;
}
