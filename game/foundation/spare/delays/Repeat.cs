namespace Kestrum.Modules.Delays;

/// <summary>Again and again, on the game's own clock.</summary>
internal sealed class Repeat(ITickService tickService, IMessagingClient messagingClient) : After(tickService, messagingClient)
{
    protected override bool IsRepeating => true;
}
