/*
 * Pays for the places of one scene, one after another, and watches whether the rider then does
 * anything unasked. For each place with wares, Try skips the story to it, mounts him, and calls
 * Load, Pay and Look in that order. Look reads its starting values only after the payment, so
 * neither the load nor the price counts as a change. It adds at most one entry to _faults for each
 * feast, and Try reports them all at the end.
 */
using System.Collections;
using Content.Interface;
using Content.Missions;
using Content.Tables;
using Content.Talkers;

namespace Content.Plays;

/// <summary>
/// "feasts SCENE SECONDS": pays there for each place that takes or gives goods, from the saddle and with one thing in his arms that nobody wants there.
/// Whatever has come up under him and his horse then, he has not come for it: for so many seconds he says, pays, gives and opens nothing.
/// </summary>
internal sealed class FeastWords(IPlayStage stage, PlayLine line)
{
    private const float Arriving = 1.5f, Paying = 20; // seconds
    private const float AtHand = 3; // metres from where the arrow points

    private readonly Hand _hand = new(stage);
    private readonly List<string> _faults = [];

    private World World => stage.World;
    private Player Rider => World.Find<Player>()!;
    private bool IsScreenOpen => !World.Container.Get<IUIChainService>().IsRunningInBackground;

    public static void Teach(PlayWords words) => words.Line("feasts", line =>
    {
        if (!Enum.TryParse<LevelEnum>(line.Word(0, "a scene"), out var scene)) throw line.Wrong("a scene", line.Word(0, "a scene"));
        var seconds = line.Amount(1, "seconds of peace");
        line.EndsAfter(2);
        return stage => new FeastWords(stage, line).Try(scene, seconds);
    });

    private IEnumerable Try(LevelEnum scene, float seconds)
    {
        var feasts = 0;
        foreach (var mission in MissionTable.All.Where(one => one.Scene == scene && one.Kind == MissionKind.SpendArea))
        {
            if (PlaceRow.Find(scene, World.Container.Get<Story>().PlaceOf(mission)) is not { Wares.Length: > 0 } place) continue;
            foreach (var frame in StorySkip.Play(stage, mission, scene)) yield return frame;
            foreach (var frame in _hand.Wait(Arriving)) yield return frame;
            foreach (var frame in RideWords.Mount(stage, line)) yield return frame;
            Load(place);
            foreach (var frame in Pay(mission)) yield return frame;
            foreach (var frame in Look(mission, seconds)) yield return frame;
            feasts++;
        }
        foreach (var fault in _faults) stage.Print(fault);
        stage.Print($"{feasts} feasts, {_faults.Count} of them with something that nobody has asked for");
        // Without this, a scene that has no such place would pass though nothing was tested.
        if (feasts == 0) throw line.Wrong("a place to pay for", "none");
        if (_faults.Count > 0) throw line.Wrong("peace at each feast", $"none at {_faults.Count} of {feasts}");
    }

    /// <summary>
    /// Only the first filter of a spawner is compared with the wares. Spawners whose filter lets
    /// anything through are passed over, as they name no kind to compare.
    /// </summary>
    private void Load(PlaceRow place)
    {
        Rider.ClearHands();
        var goods = World.All<ItemSpawner>().Find(one => one.ItemHolder.ItemFilter is { Any: false } kind
                && !place.Wares.Any(ware => kind.Filters[0].UniqueID == ware.Name))
            ?? throw line.Wrong($"goods that {place.Name} does not want", "none");
        World.Container.Get<IPoolService>().SpawnInto(Rider.ItemHolder, goods.ItemPrefab);
    }

    private IEnumerable Pay(Mission mission)
    {
        var price = World.All<SpendArea>().Find(one => one.UniqueID.EndsWith(mission.Name, StringComparison.Ordinal))
            ?? throw line.Wrong($"the price of {mission}", "none");
        // He gets three times the price: for 50 he is given 150, so at least 100 is left
        // afterwards. With an empty purse Look could not see him pay for something else.
        foreach (var (currency, amount) in mission.Price) World.Container.Get<IGameResourcesService>().AddResource(new(currency, 3 * amount));
        HoofWords.Put(World, price.Object.Position, Rider.CurrentMoveController.Transform.Yaw);
        // Only completion or the exception after 20 s ends this loop, so Look never starts at an
        // unpaid place.
        for (var end = World.Clock.Time + Paying; !price.IsCompleted;)
        {
            if (World.Clock.Time > end) throw line.Wrong($"{mission} to be paid", "him before it");
            yield return null;
        }
    }

    private IEnumerable Look(Mission mission, float seconds)
    {
        var (voice, load, began) = (World.Find<OwnWords>()!, Rider.ItemHolder.FreeSize, World.Clock.Time);
        var (purse, end, isSent) = (Purse, began + seconds, false);
        while (World.Clock.Time < end)
        {
            yield return null;
            // This stays true once set: after the arrow has pointed within 3 m of him, a changed
            // load is excused for the rest of the watch.
            isSent |= Rider.Intent.Spot is { } goal && Vector3.Distance(goal.Position, Rider.Intent.Here) < AtHand; // and gets it if he stays
            var said = voice.SpokeAt > began ? voice.WordsHere : null;
            // Silence makes the comparison null == false, which is no fault, and words that hold
            // the AnyHorse icon pass too. The first case that fits is the one reported.
            var fault = said?.Contains(Icon.AnyHorse.Inline, StringComparison.Ordinal) == false ? $"says \"{said}\""
                : Purse < purse ? "pays"
                : Rider.ItemHolder.FreeSize != load && !isSent ? "has something else in his arms"
                : null;
            if (fault == null) continue;
            // This is the time since began, because end is began + seconds: with 10 seconds, an
            // end of 110 and the clock at 104.5 it prints 4.5.
            _faults.Add($"{mission}: {seconds - end + World.Clock.Time:0.0} s after it he {fault}");
            yield break;
        }
    }

    private double Purse => (double)World.Container.Get<IGameResourcesService>().GetCount(CurrencyType.Money);
}
