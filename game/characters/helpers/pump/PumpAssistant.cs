namespace GameCore.Gameplay.AI;

/// <summary>Stands at a pump for as long as one of its troughs has room.</summary>
public sealed class PumpAssistant : Assistant<PumpAssistantContext>
{
    protected override void BeginWork() => Enter<IdlePumpAssistantState>();
}
