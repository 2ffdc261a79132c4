namespace GameModules.BreakableSystem;

/// <summary>How a thing looks within a range of its health, in percent, both ends included.</summary>
public sealed record DestructionLevel(Mesh LevelMesh, int From, int To)
{
    public bool IsInRange(int percent) => From <= percent && percent <= To;
}
