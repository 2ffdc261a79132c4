using Content.Interface;

namespace Content.Economy;

/// <summary>Tells over a machine how soon it has made what the running mission still lacks: nobody has to wait for all of it.</summary>
internal sealed class SoonSawn(ResourceConverter machine, Text text) : Component
{
    private const int Minute = 60; // seconds

    private TaskLoader? _story; // none where no missions run

    private long OnPile => (long)(double)machine.IncomeHolder.GetCurrentIncome();

    protected override void OnCreated() => machine.OnRemainTimeChanged += Tell;

    protected override void OnStarted() => _story = World.Find<TaskLoader>();

    protected override void OnDestroyed() => machine.OnRemainTimeChanged -= Tell;

    private void Tell(TimeSpan left)
    {
        var lacking = MissionNeeds.Of(_story?.CurrentTask, machine.ResourceConverterData.OutputResource.CurrencyType);
        var toMake = Math.Min(lacking - OnPile, machine.Remaining);
        text.Object.Active = lacking > 0;
        if (toMake <= 0) text.Write($"{OnPile} {Icon.Plank.Inline} {(OnPile == 1 ? "is" : "are")} ready");
        else
        {
            var soon = (int)Math.Ceiling(left.TotalSeconds) - (machine.Remaining - toMake) * machine.ConvertRateSeconds;
            text.Write($"{OnPile + toMake} {Icon.Plank.Inline} in {Math.Max(soon, 0) / Minute}:{Math.Max(soon, 0) % Minute:00}");
        }
    }
}
