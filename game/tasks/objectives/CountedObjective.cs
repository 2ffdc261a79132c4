namespace GameCore.Gameplay.Tasks;

/// <summary>A mission in which something happens so many times.</summary>
public abstract record CountedObjective : TaskObjective
{
    /// <summary>At least 1: a mission for nothing would be over before it begins.</summary>
    public int Amount
    {
        get;
        init => field = value >= 1 ? value : throw new ArgumentOutOfRangeException(nameof(Amount), value, $"{UniqueID} asks for nothing.");
    } = 1;
}
