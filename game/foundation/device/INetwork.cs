/// <summary>What the machine says about its network. The game itself needs none.</summary>
public interface INetwork
{
    bool IsReachable { get; }

    /// <summary>Seconds since 1970 by a clock that the player cannot set; -1 when nobody can be asked.</summary>
    Task<int> GetServerTime();
}
