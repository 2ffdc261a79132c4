namespace GameCore.Gameplay.Breeding.BreedingStateMachine.States;

/// <summary>The parents wait for their foal. Only a record that was stored while a timer ran ever leads here: today a foal comes at once.</summary>
internal sealed class BreedingSpotState(
    BreedingSpotStateMachine machine,
    BreedingSpot spot,
    BreedingSpotWUI panels,
    IBreedingService breeding,
    IAudioService audio) : WaitingBreedingSpotState(spot, panels, "SkipHorseBreedingRV")
{
    private IAudioPlayer? _loving;

    public override void Enter()
    {
        Spot.HorseLovingVFX.Play();
        _loving = audio.Play(Spot.HorseLovingSFX, Spot.Object.Position);
        if (breeding.TryGetTimer(Spot.UniqueID, out var timer)) Panels.ShowBreedingUI(timer);
        base.Enter();
    }

    public override void Update()
    {
        if (Spot.Child is not { } child) return;
        Spot.SpawnChild(child);
        machine.Enter<GrownSuperiorBreedingSpotState>();
    }

    public override void Exit()
    {
        base.Exit();
        Spot.HorseLovingVFX.Stop();
        if (_loving != null) audio.Stop(_loving);
        _loving = null;
        Panels.HideBreedingUI();
    }

    protected override void Skip() => breeding.SkipTimer(Spot.UniqueID);
}
