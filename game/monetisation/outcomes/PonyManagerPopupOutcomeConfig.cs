/*
 * Ties the PonyManager window to its outcome. The config gives the window type and, through its
 * base, the processor type, by which PopupOutcomeService makes the processor and hands it the
 * config.
 */
namespace GameCore.Gameplay.PopupOutcomes;

/// <param name="TimerDurationMinutes">The most that the timer holds.</param>
public sealed record PonyManagerSettings(string TimerKey, int TimerDurationMinutes = 60, int StepMinutes = 15, bool IgnoreTimeScale = true)
{
    public int MaxSeconds => TimerDurationMinutes * 60;
    public int StepSeconds => StepMinutes * 60;
}

public sealed class PonyManagerPopupOutcomeConfig(PonyManagerSettings settings) : PopupOutcomeConfig<PonyManagerProcessor, PonyManagerSettings>(settings)
{
    public override RvOfferWindowType WindowType => RvOfferWindowType.PonyManager;
}

/// <summary>Adds working time to the pony's timer.</summary>
public sealed class PonyManagerProcessor(ITimerRepository timerRepository) : PopupOutcomeProcessor<PonyManagerPopupOutcomeConfig>
{
    protected override void Process(PonyManagerPopupOutcomeConfig config)
    {
        var settings = config.Settings;
        // With the default settings this asks for 15 * 60 = 900 seconds, with 60 * 60 = 3600 as
        // the maximum.
        timerRepository.GetOrAddTimeWithMax(settings.TimerKey, settings.StepSeconds, settings.MaxSeconds, settings.IgnoreTimeScale);
    }
}
