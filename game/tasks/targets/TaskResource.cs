namespace GameCore.Gameplay.Tasks;

/// <summary>A price of the running mission.</summary>
public sealed class TaskResource
{
    public required CurrencyData Currency { get; init; }
    public PlaceValueNumberInt OpenCost { get; init; }

    /// <summary>What the player still lacks. Nothing means that he can pay it.</summary>
    public PlaceValueNumberInt RemainCost { get; set; }

    /// <summary>So much lies ready where it is sawn.</summary>
    public bool IsAtSaw { get; set; }
}
