namespace GameModules.Services.AppStatusService;

/// <summary>Whether the player has the game before him. Only a minimised window counts as away; no frames run then.</summary>
public interface IAppStatusService
{
    bool IsFocus { get; }

    event Action? OnFocus, OnUnfocus;
}
