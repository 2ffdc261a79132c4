namespace Kestrum.Modules.PopUpMessages;

public interface IObjectWithText
{
    void SetText(string message);
}
