/// <summary>All piles of a scene, for whoever goes round and collects.</summary>
internal sealed class IncomeHoldersContainer(World world) : IInitializable
{
    private List<IncomeHolder> _holders = [];

    public IReadOnlyList<IIncomeHolder> IncomeHolders => _holders;

    public void Initialize() => _holders = world.All<IncomeHolder>();

    /// <summary>The pile that is most worth the way from here.</summary>
    public IIncomeHolder? GetBestIncomePerDistance(Vector3 position)
    {
        var best = (IncomeHolder?)null;
        var bestScore = float.MinValue;
        foreach (var holder in _holders)
        {
            if (!holder.IsAlive() || !holder.IsWorking || holder.IsEmpty) continue;
            if ((holder.InteractionEntityType & InteractionEntityType.CollectAssistant) == 0) continue; // he would stand there for ever
            var income = (float)holder.GetCurrentIncome();
            var score = income * income / MathF.Max(Vector3.DistanceSquared(position, holder.Object.Position), 0.0001f);
            if (score > bestScore)
            {
                best = holder;
                bestScore = score;
            }
        }
        return best;
    }
}
