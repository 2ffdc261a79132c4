/// <summary>An empty screen in place of one that nobody has built yet. Buttons that would open it are not shown, so nobody looks for anything on it.</summary>
public sealed class ScreenToCome
    : UIRootElementMono, INewHorseUI
{

    private NotSupportedException Nothing => new($"The screen {Object.Name} is still to come.");
}
