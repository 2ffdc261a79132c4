/*
 * Shows a text in its label, which PopUpMessageService sets through IObjectWithText.
 */
namespace Kestrum.Modules.PopUpMessages;

public sealed class PopUpText : PopUpMessage, IObjectWithText
{
    public required Text MessageLabel { get; init; }

    public void SetText(string message) => MessageLabel.Value = message;
}
