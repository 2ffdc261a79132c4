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
        var lacking = Lacking();
        var toMake = Math.Min(lacking - OnPile, machine.Remaining);
        text.Object.Active = lacking > 0;
        var ready = Math.Min(lacking, OnPile);
        if (toMake <= 0) text.Write($"{ready} {Icon.Plank.Inline} {(ready == 1 ? "is" : "are")} ready");
        else
        {
            var soon = (int)Math.Ceiling(left.TotalSeconds) - (machine.Remaining - toMake) * machine.ConvertRateSeconds;
            text.Write($"{OnPile + toMake} {Icon.Plank.Inline} in {Math.Max(soon, 0) / Minute}:{Math.Max(soon, 0) % Minute:00}");
        }
    }

    /// <summary>For a price, or because it is the mission itself to fetch some.</summary>
    private long Lacking()
    {
        if (_story?.CurrentTask is not { } mission) return 0;
        var made = machine.ResourceConverterData.OutputResource.CurrencyType;
        var target = mission.Target;
        if (mission.Objective is TakeUpResourcePlacementObjective wish && wish.Currency.CurrencyType == made) return target.MaxProgress - target.Progress;
        if (target.Resources is not { } price) return 0;
        foreach (var part in price)
            if (part.Currency.CurrencyType == made) return (long)(double)part.RemainCost;
        return 0;
    }
}
