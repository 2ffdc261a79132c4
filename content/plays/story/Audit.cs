using System.Collections;

namespace Content.Plays;

/// <summary>
/// Watches the places of a scene for a while: each of them has to serve guests, every coin that they pay has to be found again, and no helper
/// throws goods away.
/// </summary>
internal sealed class Audit(IWorldStage stage, Action<string> tell, Func<string, string, Exception> wrong)
{
    private const float Tolerance = 0.001f; // of sums in single precision

    /// <summary>Places that have no helper may stay idle, if they are named.</summary>
    public IEnumerable Watch(float seconds, string[] unstaffed)
    {
        var tills = stage.World.All<AddIncomeInteractionBehavior>().FindAll(static payment => payment.IsWorking);
        if (tills.Count == 0) throw wrong("places at which guests pay", "none");
        var guests = tills.ToDictionary(static till => (InteractionBehaviorBase)till, static _ => 0);
        var before = CountCoins(tills);
        var cans = stage.World.All<TrashCan>();
        var wasted = 0;
        foreach (var till in tills) till.OnCompletedInteraction += Count;
        foreach (var can in cans) can.ItemHolder.OnReserved += Waste;
        for (var end = stage.World.Clock.RealTime + seconds; stage.World.Clock.RealTime < end;) yield return null;
        while (tills.Exists(static till => till.IncomeHolder is IncomeHolder { IsBeingCollected: true })) yield return null;
        foreach (var till in tills) till.OnCompletedInteraction -= Count;
        foreach (var can in cans) can.ItemHolder.OnReserved -= Waste;

        var paid = tills.Sum(till => guests[till] * (float)till.CurrentIncome);
        var found = CountCoins(tills) - before;
        tell($"{paid * 60 / seconds:0} coins a minute: {string.Join(", ", tills.Select(till => $"{NameOf(till)} {guests[till]}"))}");
        if (tills.FindAll(till => guests[till] == 0 && !unstaffed.Contains(NameOf(till))) is { Count: > 0 } idle)
            throw wrong("guests at every place", $"none at {string.Join(", ", idle.Select(NameOf))}");
        if (wasted > 0) throw wrong("nothing in the trash cans", $"{wasted} things that helpers have thrown away");
        var underWay = tills.Sum(static till => (float)till.CurrentIncome); // a payment may be flying at the start or at the end
        if (MathF.Abs(found - paid) > underWay + paid * Tolerance) throw wrong($"{paid:0} coins more", $"{found:0}");

        void Count(InteractionBehaviorBase till) => guests[till]++;

        void Waste(IItemHolder can, ItemHolderEventArgs args) => wasted++;
    }

    private static string NameOf(AddIncomeInteractionBehavior till) => till.Object.FindAbove<ActorInteractablePlace>()!.Object.Name;

    private float CountCoins(List<AddIncomeInteractionBehavior> tills) =>
        (float)stage.World.Container.Get<IGameResourcesService>().GetCount(CurrencyType.Money)
        + tills.Sum(static till => (float)till.IncomeHolder.GetCurrentIncome());
}
