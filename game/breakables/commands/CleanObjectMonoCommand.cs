namespace GameModules.BreakableSystem;

public sealed class CleanObjectMonoCommand : MonoCommand
{
    public required IReadOnlyList<CleanableObject> Objects { get; init; }

    /// <summary>Whoever cleared a group away before it had this to clean finds it done.</summary>
    public override void Initialize()
    {
        if (Object.Find<BreakableGroup>() is not { IsBroke: true }) return;
        foreach (var one in Objects)
            if (!one.IsCleaned) one.Clean();
    }

    public override void Execute()
    {
        foreach (var one in Objects) one.Clean();
    }
}
