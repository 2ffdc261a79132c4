namespace GameCore.Gameplay.AI;

public sealed record PumpAssistantContext(SceneObject DefaultLocation, InteractableArea InteractableArea, IReadOnlyList<LiquidHolder> LiquidHolders)
    : IJob
{
    /// <summary>Until then the player pumps himself.</summary>
    public FirstTime? FirstTime { get; init; }

    bool IJob.Includes(InteractableArea post) => post == InteractableArea && FirstTime is not { IsOver: false };

    /// <summary>A trough that is not built yet has none.</summary>
    public bool HasRoom
    {
        get
        {
            if (FirstTime is { IsOver: false }) return false;
            for (var i = 0; i < LiquidHolders.Count; i++)
                if (LiquidHolders[i] is { IsWorking: true, IsFull: false }) return true;
            return false;
        }
    }
}
