/// <summary>Always there, whatever the machine says, so that a player without internet misses nothing.</summary>
internal sealed class LocalNetwork(World world, Outside outside) : INetwork
{
    public bool IsReachable => outside.ModeOf("network") is not ("no" or "none" or "off");

    public Task<int> GetServerTime()
    {
        var answer = new TaskCompletionSource<int>();
        outside.Answer(() => answer.SetResult(IsReachable ? (int)new DateTimeOffset(world.Clock.UtcNow).ToUnixTimeSeconds() : -1));
        return answer.Task;
    }
}
