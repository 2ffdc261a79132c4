/*
 * Switches a look between work and idle by listening to a convertor. A run of several batches
 * starts the work once, and its completion or failure ends it.
 */
namespace GameModules.InteractableSystem;

/// <summary>Works whenever its convertor does.</summary>
public abstract class FeelStateBase(FeelLook look) : FeelStateCore(look)
{
    public required ResourceConvertor Convertor { get; init; }

    /// <summary>
    /// Paired with OnDisabled, so that each handler is attached once however often this is toggled;
    /// a missing removal would start the effects twice.
    /// </summary>
    protected override void OnEnabled()
    {
        base.OnEnabled();
        Convertor.OnConversionStarted += Begin;
        Convertor.OnConversionCompleted += Complete;
        Convertor.OnConversionFailed += Fail;
    }

    protected override void OnDisabled()
    {
        Convertor.OnConversionStarted -= Begin;
        Convertor.OnConversionCompleted -= Complete;
        Convertor.OnConversionFailed -= Fail;
        base.OnDisabled();
    }

    private void Begin(ConversionRule rule)
    {
        SwitchToWork(resetTransform: false);
        PlayVfx();
    }

    private void Complete(ConversionRule rule, int count) => SwitchToIdle(resetTransform: false);

    private void Fail(string message) => SwitchToIdle(resetTransform: false);
}
