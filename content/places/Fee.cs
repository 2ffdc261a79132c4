using Content.Interface;
using Content.Templates;
using static Engine.Tree;

namespace Content.Places;

/// <summary>
/// What is paid for each guest or horse and how much lies there, on a small tag before the coins of a place. It bounces with each payment, and
/// runs up when the place becomes better. Who is somewhere else or looks at something else does not see it, nor does it lie over the arrow.
/// </summary>
internal sealed class Fee(SceneObject plate) : Component
{
    private const string ForYou = "Only you serve here"; // and no helper

    private const float UnitsInMetres = 0.0078f;
    private const float Near = 6, Away = 7; // metres
    private const float Every = 0.2f; // seconds
    private const float Slack = 10; // pixels by which the arrow has to be gone again

    private static readonly Vector3 BeforeCoins = new(0, 0.3f, -0.8f); // for the player, who looks up the map: there it hides no pad

    private IPlayer? _player;

    public static BouncedNumberText Add(IncomeHolder coins, Site site)
    {
        var amount = Label("", Theme.Body);
        var sum = Label("", Theme.Small).Named($"{coins.Object.Parent!.Name}_gathered");
        sum.Add(new BouncedNumberText { Text = sum.Get<Text>() });
        var words = Column(0, amount, sum);
        var plate = Row(Theme.Hair, Picture(Icon.Coin.Sprite, 38), words).Pad(8, 2, 16, 2).OnPlate().Named($"{coins.Object.Parent.Name}_fee_plate");
        plate.Add(new ShyPlate { Weight = PlateWeight.Fee });
        var pile = coins.Object;
        var spot = Vector3.Transform(BeforeCoins, Quaternion.Inverse(pile.Rotation));
        var tag = Floating.At(pile, $"{pile.Parent!.Name}_fee", spot, UnitsInMetres).Holding(plate);
        tag.Add(new Gathered(coins, sum.Get<BouncedNumberText>(), site.IsPlayersOwn ? ForYou : ""));
        tag.Get<KeepsOffHud>().IsAllOrNothing = true;
        tag.Get<KeepsOffHud>().GivesWay = true;
        tag.Add(new Fee(plate));
        // Whom it is for stands there, or one would take it for the coins that lie there.
        var format = $"{{0}} per {site.Served}";
        var number = tag.Add(new BouncedNumberText { Text = amount.Get<Text>(), BounceTarget = plate, BounceScale = 1.3f, Format = format });
        number.SetNumberInstant(site.Price[0].Income);
        return number;
    }

    protected override void OnEnabled()
    {
        if (_player != null) Run(Watch(_player.CameraTarget, Object.Get<KeepsOffHud>()));
    }

    [Inject]
    private void Construct(IPlayer? player = null) => _player = player;

    private IEnumerator<Wait> Watch(SceneObject rider, KeepsOffHud tag)
    {
        while (true)
        {
            yield return Wait.Seconds(Every);
            tag.GivesWay = Vector3.Distance(rider.Position, Object.Position) > (tag.GivesWay ? Near : Away) || IsOnArrow(tag.GivesWay ? Slack : 0);
        }
    }

    private bool IsOnArrow(float slack) => World.Find<ShyArrow>() is { IsWorking: true, IsShown: true } arrow
        && arrow.Box.Grow(slack).Overlap(Plates.OnWindow(plate)) is { Width: > 0, Height: > 0 };
}
