namespace Kestrum.Modules.Delays;

/// <summary>Again and again, whatever the speed of the game.</summary>
internal sealed class RepeatRealTime(ITickService tickService, IMessagingClient messagingClient) : AfterRealTime(tickService, messagingClient)
{
    protected override bool IsRepeating => true;
}
