namespace Kestrum.Modules.Delays;

/// <summary>Once, on the game's own clock.</summary>
internal class After(ITickService tickService, IMessagingClient messagingClient) : Delay<FixedTickData>(messagingClient)
{
    protected sealed override float Now => tickService.Time;
}
