namespace GameModules.InteractableSystem;

/// <summary>A step that is done when somebody has stood in its area long enough. Who leaves early begins again.</summary>
public class WaitTimeInAreaInteractionBehavior : TickTimeInteractionBehavior
{
    private IInteractionEntity? _interactingEntity;

    public string UniqueID { get; init; } = "";
    public required InteractableArea InteractableArea { get; init; }
    public InteractionProgressBarWUI? ProgressBar { get; init; }

    /// <summary>Marks where one has to stand, also while the area is gone because nobody waits. The area itself when none is given.</summary>
    public SceneObject Post { get => field ??= InteractableArea.Object; init; }

    /// <summary>The step is running.</summary>
    public new bool IsWorking { get; private set; }

    public override void Initialize(IInteractablePlace place)
    {
        base.Initialize(place);
        Rest();
        ProgressBar?.HideImmediately();
        InteractableArea.HideImmediately();
        InteractableArea.OnAreaEnter += Enter;
        InteractableArea.OnAreaExit += Leave;
    }

    public override void Dispose()
    {
        InteractableArea.OnAreaEnter -= Enter;
        InteractableArea.OnAreaExit -= Leave;
        base.Dispose();
        GC.SuppressFinalize(this);
    }

    public override void StartInteraction()
    {
        IsWorking = true;
        InteractableArea.Show();
        ProgressBar?.Show();
        if (InteractableArea.EntitiesInside is { Count: > 0 } inside) Enter(inside[World.Chance.Next(inside.Count)]);
    }

    public override void InterruptInteraction()
    {
        StopTickTime();
        Rest();
        ProgressBar?.HideImmediately();
        InteractableArea.HideImmediately();
    }

    public override void DoCompleteInteraction()
    {
        Rest();
        ProgressBar?.Hide();
        InteractableArea.Hide();
    }

    protected virtual bool CanInteractWith(IInteractionEntity entity) => IsWorking && _interactingEntity == null;

    protected virtual void StartProcess() => StartTickTime();

    protected virtual void StopProcess() => StopTickTime();

    protected override void OnProgressChanged(float progress) => ProgressBar?.Fill(progress);

    protected void CompleteThisInteract() => CompleteInteraction();

    private void Enter(IInteractionEntity entity)
    {
        if (!CanInteractWith(entity)) return;
        _interactingEntity = entity;
        ProgressBar?.StartBounce();
        StartProcess();
    }

    private void Leave(IInteractionEntity entity)
    {
        if (entity != _interactingEntity) return;
        _interactingEntity = null;
        ProgressBar?.StopBounce();
        ProgressBar?.ResetFill();
        StopProcess();
    }

    private void Rest() => (_interactingEntity, IsWorking) = (null, false);
}
