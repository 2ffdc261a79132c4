/*
 * Plays the animations of a machine once its level reaches StartAtLevel. RestoreUpgrade starts the
 * machine at once, while Upgrade first runs FuelUp, which shows the canister, waits and lets it
 * vanish; Finish then hides it and starts the machine.
 */
namespace GameCore.Gameplay.Interactable;

/// <summary>Shows that a machine has been put up: it is filled from a canister once, and runs from then on.</summary>
internal sealed class OilGenerator : Component, IUpgradableObject
{
    public int StartAtLevel { get; init; } = 1;

    /// <summary>Seconds until the canister comes.</summary>
    public float StartFullingDelay { get; init; } = 2;

    /// <summary>Seconds until it is empty.</summary>
    public float FullingDuration { get; init; } = 3;

    public required IItem CanisterItem { get; init; }
    public required CurveTweenBase GeneratorAnimation { get; init; }
    public required CurveTweenBase CanisterAnimation { get; init; }

    public void RestoreUpgrade(int level)
    {
        if (level >= StartAtLevel) PlayGeneratorAnimation();
    }

    public void Upgrade(int level)
    {
        if (level >= StartAtLevel) World.Routines.Start(FuelUp(), Object);
    }

    public void PlayGeneratorAnimation() => GeneratorAnimation.PlayAnimation();

    public void PlayFuelUpAnimation() => CanisterAnimation.PlayAnimation();

    protected override void OnStarted() => CanisterItem.Initialize();

    /// <summary>
    /// With the default times the canister appears after 2 seconds and is told to vanish after 5.
    /// It is made active before its spawn behavior is asked to show it.
    /// </summary>
    private IEnumerator<Wait> FuelUp()
    {
        yield return Wait.Seconds(StartFullingDelay);
        CanisterItem.Object.Active = true;
        if (CanisterItem.TryGetItemBehavior<ISpawnableItemBehavior>(out var appearing)) appearing.Spawn();
        PlayFuelUpAnimation();
        yield return Wait.Seconds(FullingDuration);
        // The machine is started by this callback and not by the routine itself.
        if (CanisterItem.TryGetItemBehavior<IDespawnableItemBehavior>(out var vanishing)) vanishing.Despawn(Finish);
    }

    private void Finish()
    {
        CanisterItem.Object.Active = false;
        PlayGeneratorAnimation();
    }
}
