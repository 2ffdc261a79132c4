namespace Kestrum.Modules.PopUpMessages;

public interface IPopUpMessageService
{
    void Initialize();
}
