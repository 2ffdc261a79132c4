/*
 * Compares the stored stage of the foal with the last one shown, frame by frame, and brings model,
 * panels and sound up to date when it has risen. A grown foal is handed on to
 * ReadyToPickupBreedingSpotState. The timer and the stages stay up on exit, for that state to
 * change.
 */
namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>A foal that was stored while it grew goes through the stages that are left.</summary>
internal sealed class GrowingBreedingSpotState(
    BreedingSpotStateMachine machine,
    BreedingSpot spot,
    BreedingSpotWUI panels,
    IGrowingService growing,
    IAudioService audio) : WaitingBreedingSpotState(spot, panels, "SkipHorseGrowingRV")
{
    private HorseSaveData _child = null!;
    private GrownStage _lastStage;

    public override void Enter()
    {
        _child = Spot.Child!;
        _lastStage = _child.Personal.GrownStage;
        if (growing.TryGetTimer(_child.UniqueID, out var timer)) Panels.ShowGrowingUI(timer, _lastStage);
        base.Enter();
    }

    public override void Update()
    {
        var stage = _child.Personal.GrownStage;
        // Several stages passed since the last frame are shown as one step, with one sound.
        if (stage > _lastStage)
        {
            Spot.Context.ChildHorse!.SetGrowingStage(stage);
            Panels.UpdateGrowingUI(_lastStage, stage);
            if (growing.TryGetTimer(_child.UniqueID, out var timer)) Panels.BreedingTimer.SetTimer(timer, Panels.GrowingTitle);
            audio.Play(Spot.HorseGrowSFX, Spot.Object.Position);
            _lastStage = stage;
        }
        // Asked outside the block above, so a foal that was grown on entering moves on as well.
        if (stage >= GrownStage.Grown) machine.Enter<ReadyToPickupBreedingSpotState>();
    }

    protected override void Skip() => growing.SkipTimer(_child.UniqueID, isRecursively: false);
}
