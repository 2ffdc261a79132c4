/*
 * Switches a particle toggle on while its pile holds items and off when it is empty.
 */
namespace GameModules.ResourceSpending;

/// <summary>Lets a pile glimmer as long as something lies on it.</summary>
public sealed class IncomeHolderParticlesToggle : Component
{
    public required IncomeHolder IncomeHolder { get; init; }
    public required ParticleSystemsToggleWithColorFade Toggle { get; init; }

    protected override void OnCreated() => IncomeHolder.OnEmptyChanged += Switch;

    /// <summary>
    /// OnEmptyChanged tells only of changes, so the state at the start is read once here.
    /// </summary>
    protected override void OnStarted() => Switch(IncomeHolder.IsEmpty);

    protected override void OnDestroyed() => IncomeHolder.OnEmptyChanged -= Switch;

    private void Switch(bool isEmpty) => Toggle.SetActive(!isEmpty);
}
