namespace Kestrum.Modules.Delays;

/// <summary>Once, whatever the speed of the game.</summary>
internal class AfterRealTime(ITickService tickService, IMessagingClient messagingClient) : Delay<TickData>(messagingClient)
{
    protected sealed override float Now => tickService.TimeReal;
}
