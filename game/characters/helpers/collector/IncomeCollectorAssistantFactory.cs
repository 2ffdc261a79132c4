namespace GameCore.Gameplay.AI;

public sealed class IncomeCollectorAssistantFactory : AssistantFactory
{
    /// <summary>Where the collector waits, if not where it appears.</summary>
    public SceneObject? SpawnPoint { get; init; }

    protected override IActorContext MakeContext() => new IncomeCollectorAssistantContext(SpawnPoint ?? AssistantWorldHolder);
}
