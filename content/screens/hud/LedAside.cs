using Content.Interface;
using Content.Tables;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>
/// A tag below the mission that says why the arrow leads to something else: to coins that lie on the way, or to what guests pay for while the price
/// has to be earned.
/// </summary>
internal sealed class LedAside(SceneObject tag, Text words, Image what) : Component
{
    private const float LookEvery = 0.2f; // seconds
    private const float WorthReading = 12; // metres: on a shorter way to them nobody gets to its end, and the arrow wears a coin
    private const string PaysFor = "Guests pay for";
    private const float Size = 24, IconSize = 54, IconHeight = 32; // it reaches beyond the tag, where it is seen at a glance

    private static readonly Reason Coins = new("My coins lie on the way", Icon.Coin.Sprite);

    private readonly Dictionary<string, Reason> _work = []; // for each place: it is asked for again and again
    private Provisions _provisions = null!;

    public static SceneObject Build()
    {
        var words = Label("", On(Blue, Size)).Named("led_aside");
        var what = Picture(Icon.Coin.Sprite, IconSize).Named("led_aside_what");
        var tag = Row(Size * 0.3f, words, Box(what.At(0.5f, 0.5f)).Size(IconSize, IconHeight)).Pad(Size * 0.7f, Size * 0.12f, Size * 0.3f, Size * 0.2f)
            .With(new Shield()) // a press on it is one on the mission's card, and shows the way
            .On(static (brush, box) => brush.Raised(box, Blue, Size * 0.6f));
        return Box(tag.Off().Comes(Motions.Pop)).With(new LedAside(tag, words.Get<Text>(), what.Get<Image>()));
    }

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(Provisions provisions) => _provisions = provisions;

    private IEnumerator<Wait> Watch()
    {
        for (; ; )
        {
            var reason = World.Find<TaskLoader>()?.CurrentTask is { Target.IsCompleted: false } task ? FindReason(task) : null;
            if (reason is { } why) (words.Value, what.Sprite) = (why.Words, why.What);
            tag.Active = reason != null;
            yield return Wait.Seconds(LookEvery);
        }
    }

    private Reason? FindReason(TaskUnit task)
    {
        if (task.Target.GetWaypoint() is not { } goal) return null;
        var lacksCoins = task.Target.Resources?.Exists(static part => part.Currency.CurrencyType == CurrencyType.Money && part.RemainCost > 0) == true;
        if (goal.Has<IncomeHolder>(out var pile))
            return lacksCoins || pile.Currency != CurrencyType.Money || goal == task.Target.GetFocusTarget() || !IsReadOnWayTo(goal) ? null : Coins;
        if (!lacksCoins || _provisions.WorkAt(goal) is not { } place) return null;
        return _provisions.Brought is { Icon: { } wish } ? new(PaysFor, wish) : TellWork(place.Object.Name);
    }

    private bool IsReadOnWayTo(SceneObject coins) => tag.Active && words.Value == Coins.Words
        || World.Find<Intent>() is { } rider && Vector3.Distance(rider.Here, coins.Position) > WorthReading;

    private Reason TellWork(string place) => _work.TryGetValue(place, out var reason) ? reason : _work[place] = DescribeWork(place);

    private static Reason DescribeWork(string place)
    {
        var row = Array.Find(PlaceRow.All, row => row.Name == place)!;
        return row.Wares is [var ware] ? new(PaysFor, ware.Icon.Sprite) : new("Guests pay at the", row.Emblem.Sprite);
    }

    private readonly record struct Reason(string Words, Sprite What);
}
