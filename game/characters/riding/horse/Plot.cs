namespace GameCore.Gameplay.AI;

/// <summary>Ground that is meant for something else, such as flowers or a place that is still to be built. The rider's horse does not rest there.</summary>
public sealed class Plot : Component
{
    /// <summary>People work in there. It only comes in when it is called.</summary>
    public bool IsRoom { get; init; }

    /// <summary>Something grows or is laid out there. Nobody gets off his horse into that, if there is room elsewhere.</summary>
    public bool IsBed { get; init; }

    /// <summary>Width and depth in metres.</summary>
    public required Vector2 Size { get; init; }

    public bool IsNear(Vector3 spot, float berth)
    {
        if (Vector3.Distance(Object.Position, spot) > Size.Length() / 2 + 2 * berth) return false; // most are far
        var from = Object.ToLocal(spot);
        return MathF.Abs(from.X) < Size.X / 2 + berth && MathF.Abs(from.Z) < Size.Y / 2 + berth;
    }
}
