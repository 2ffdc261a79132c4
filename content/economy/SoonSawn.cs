using Content.Interface;

namespace Content.Economy;

/// <summary>Tells over a machine how soon it has made what the running mission still lacks, or how fast it is: nobody has to wait for all of it.</summary>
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
        if (lacking == 0) text.Write($"{Minute / machine.ConvertRateSeconds} {Icon.Plank.Inline} a minute");
        else if (toMake <= 0) text.Write($"{Math.Min(lacking, OnPile)} {Icon.Plank.Inline} are ready");
        else
        {
            var soon = (int)Math.Ceiling(left.TotalSeconds) - (machine.Remaining - toMake) * machine.ConvertRateSeconds;
            text.Write($"{OnPile + toMake} {Icon.Plank.Inline} in {Math.Max(soon, 0) / Minute}:{Math.Max(soon, 0) % Minute:00}");
        }
    }

    private long Lacking()
    {
        if (_story?.CurrentTask?.Target.Resources is not { } price) return 0;
        foreach (var part in price)
            if (part.Currency.CurrencyType == machine.ResourceConverterData.OutputResource.CurrencyType) return (long)(double)part.RemainCost;
        return 0;
    }
}
