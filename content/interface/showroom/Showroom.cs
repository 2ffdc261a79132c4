using static Content.Screens.Parts;
using static Content.Screens.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A scene in which each screen can be looked at alone, and all parts together.</summary>
public sealed class Showroom() : ScenePlan(Called)
{
    public const string Called = "Showroom";

    public override void Build(Container container, SceneObject root)
    {
        root.Add(Sheet().With(new Canvas { LeastWidth = 2080 }));
    }

    internal static SceneObject Sheet()
    {
        Tone[] tones = [Green, Honey, Blue, Plum, Red, Cream];
        string[] words = ["Claim", $"{Icon.Coin.Inline} 60", "Watch", $"{Icon.Gem.Inline} 10", "Sell", "Cancel"];
        var buttons = Grid(3, Near);
        for (var i = 0; i < tones.Length; i++)
        {
            buttons.Add(Press(tones[i], words[i]).Size(Rectangle.Fill, 80).With(new SimpleButtonUI()));
            buttons.Add(Press(tones[i], words[i], Icon.Arrow).Size(Rectangle.Fill, 80).With(new SimpleButtonUI()));
            buttons.Add(Press(tones[i], words[i]).Size(Rectangle.Fill, 80).With(new SimpleButtonUI(), new Blocked()));
        }
        var icons = Grid(14, Tight);
        foreach (var icon in Icons.All) icons.Add(Picture(icon, 64));
        return Row(Gap,
            Column(Gap, Label("Buttons: rest, arrow, blocked", Small), buttons.Wide(), Label("Принеси три ведра воды к мойке за конюшней", Lead, 2).Wide()).Pad(34).Size(760, 900).On((brush, box) => brush.Card(box)),
            Column(Gap, Label("Icons", Small), icons.Wide()).Pad(34).Size(1100, 900).On((brush, box) => brush.Card(box))).At(0.5f, 0.5f).On((brush, box) => { });
    }

    private sealed class Blocked : Component
    {
        protected override void OnStarted() => Object.Find<SimpleButtonUI>()!.AddInteractableBlock(this);
    }
}
