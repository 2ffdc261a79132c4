/*
 * Translates the world's presence into focus. Handlers go straight to the presence events, so no
 * list of subscribers is kept here.
 */
namespace GameModules.Services.AppStatusService;

internal sealed class AppStatusService(World world) : IAppStatusService
{
    public bool IsFocus => !world.Presence.IsAway;

    public event Action? OnFocus
    {
        add => world.Presence.Returned += value;
        remove => world.Presence.Returned -= value;
    }

    public event Action? OnUnfocus
    {
        add => world.Presence.Left += value;
        remove => world.Presence.Left -= value;
    }
}
