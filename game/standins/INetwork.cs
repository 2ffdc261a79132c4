/// <summary>What the machine says about its network. The game itself needs none.</summary>
public interface INetwork
{
    bool IsReachable { get; }
}
