/// <summary>Always there, whatever the machine says, so that a player without internet misses nothing.</summary>
public sealed class LocalNetwork(Outside outside) : INetwork
{
    public bool IsReachable => outside.ModeOf("network") is not ("no" or "none" or "off");
}
