namespace NewUI;

/// <summary>The screens of a game that is won or lost, by their id. A scene that wants them binds one, and calls Init on each.</summary>
public sealed class ScreensService(Log log)
{
    private readonly Dictionary<ScreenID, ScreenUI> _screens = [];

    /// <summary>Of two with the same id the later one stays.</summary>
    public void Register(ScreenUI screen)
    {
        if (_screens.ContainsKey(screen.ID)) log.Error($"Screen is already {screen.ID} registered");
        _screens[screen.ID] = screen;
    }

    public void ShowScreen(ScreenID id) => GetScreen(id)?.Show();

    public void HideScreen(ScreenID id) => GetScreen(id)?.Hide();

    public ScreenUI? GetScreen(ScreenID id) => _screens.GetValueOrDefault(id) ?? Miss(id);

    /// <summary>Of exactly this class.</summary>
    public T? GetScreen<T>() where T : ScreenUI => (T?)(_screens.Values.FirstOrDefault(screen => screen.GetType() == typeof(T)) ?? Miss(typeof(T)));

    private ScreenUI? Miss(object what)
    {
        log.Error($"No {what} registered");
        return null;
    }
}
