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
internal sealed class LedAside(SceneObject tag, Text words) : Component
{
    private const float LookEvery = 0.2f; // seconds
    private const float Size = 24;

    private static readonly string Coins = $"First your {Icon.Coin.Inline} on the way";

    private readonly Dictionary<string, string> _work = []; // words for each place: they are asked for again and again
    private Provisions _provisions = null!;

    public static SceneObject Build()
    {
        var words = Label("", On(Blue, Size)).Named("led_aside");
        var tag = Box(words).Pad(Size * 0.7f, Size * 0.12f, Size * 0.7f, Size * 0.2f).On(static (brush, box) => brush.Raised(box, Blue, Size * 0.6f));
        return Box(tag.Off().Comes(Motions.Pop)).With(new LedAside(tag, words.Get<Text>()));
    }

    protected override void OnEnabled() => Run(Watch());

    [Inject]
    private void Construct(Provisions provisions) => _provisions = provisions;

    private IEnumerator<Wait> Watch()
    {
        for (; ; )
        {
            var reason = World.Find<TaskLoader>()?.CurrentTask is { Target.IsCompleted: false } task ? FindReason(task) : null;
            if (reason != null) words.Value = reason;
            tag.Active = reason != null;
            yield return Wait.Seconds(LookEvery);
        }
    }

    private string? FindReason(TaskUnit task)
    {
        if (task.Target.GetWaypoint() is not { } goal) return null;
        var lacksCoins = task.Target.Resources?.Exists(static part => part.Currency.CurrencyType == CurrencyType.Money && part.RemainCost > 0) == true;
        if (goal.Has<IncomeHolder>(out var pile))
            return lacksCoins || pile.Currency != CurrencyType.Money || goal == task.Target.GetFocusTarget() ? null : Coins;
        return lacksCoins && _provisions.WorkAt(goal) is { } place ? TellWork(place.Object.Name) : null;
    }

    private string TellWork(string place) => _work.TryGetValue(place, out var words) ? words : _work[place] = DescribeWork(place);

    private static string DescribeWork(string place)
    {
        var row = Array.Find(PlaceRow.All, row => row.Name == place)!;
        return row.Ware is { } ware ? $"Guests pay for {ware.Icon.Inline}" : $"Guests pay at the {row.Emblem.Inline}";
    }
}
