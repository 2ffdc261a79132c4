/// <summary>Always there, whatever the machine says, so that a player without internet misses nothing. "no" takes it away.</summary>
public sealed class LocalNetwork(Host host) : INetwork
{
    public bool IsReachable => host.Outside.GetValueOrDefault("network") is not ("no" or "off" or "none");
}
