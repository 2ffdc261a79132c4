namespace Kestrum.DeveloperUtilities;

/// <summary>Begins the whole game anew inside the running program, from what is stored.</summary>
internal interface IGameFullRestartService
{
    /// <summary>Cancelled when this run of the game ends.</summary>
    CancellationToken LifetimeToken { get; }

    /// <summary>When the frame is over; asking twice makes no difference.</summary>
    /// <param name="between">Done while no game runs.</param>
    void Restart(Action? between = null);

    void MoveToBackground();
}
