/*
 * Builds a scene that lays out buttons in six tones, the icons, two effects and a column of guests
 * side by side. Build is the way in: it makes the guests first, then Sheet and Effects, and hangs
 * them in one row under the root. Sheet needs no instance and is internal, so it can also be shown
 * without the rest.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A scene in which each screen can be looked at alone, and all parts together.</summary>
public sealed class Showroom() : ScenePlan(Called)
{
    public const string Called = "Showroom";

    public override void Build(Container container, SceneObject root)
    {
        var guests = Column(Wide, Scarecrow.Build(), ShownResults.Install(container, root)).Pad(Gap).OnCard();
        // The two cards of the sheet take 760 + 1100 = 1860 without their gap, so a least width of
        // 2360 leaves about 500 for gaps and guests.
        root.Add(Row(Gap, Column(Gap, Sheet(), Effects()), guests).Pad(Gap).Full().With(new Canvas { LeastWidth = 2360 }));
    }

    internal static SceneObject Sheet()
    {
        // Tones and words are paired by index: a tone without a word would throw in the loop. Each
        // tone gives three buttons, one row of the grid, so six make 18.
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
            Column(Gap, Label("Buttons: rest, arrow, blocked", Small), buttons.Wide(), Label("Принеси три ведра воды к мойке за конюшней", Lead, 2).Wide())
                .Pad(34)
                .Size(760, 900)
                .OnCard(),
            Column(Gap, Label("Icons", Small), icons.Wide()).Pad(34).Size(1100, 900).OnCard()).At(0.5f, 0.5f);
    }

    /// <summary>What moves by itself, with a bar that shows how far it is.</summary>
    private static SceneObject Effects()
    {
        var gleaming = Press(Plum, "Gleaming").With(new Shine { EdgeWidth = 6, EdgeRadius = Round }, new EffectTweener { PlayOnEnable = true });
        var info = new Text { Style = Small, Align = 0 };
        var seek = Progress(Honey, 20);
        // The controller takes the text and the slider by reference, so both are made before it,
        // though they are placed in the tree only below.
        gleaming.Add(new EffectTweenerController { Info = info, SeekBar = seek.Get<Slider>() });
        var framed = Picture(Icon.Horse.Sprite, 100).With(new UIOutline { Texture = Paintings.Morning, OutlineWidth = 22, CornerRadius = 26 });
        return Row(Wide, Box(framed).Pad(26), gleaming, Column(Near, seek, Box().Wide().With(info)).Size(900, Rectangle.Fit))
            .Pad(10, 0, 34, 0)
            .OnCard();
    }

    private sealed class Blocked : Component
    {
        /// <summary>
        /// The button must sit on the same object, or the missing result throws here.
        /// </summary>
        protected override void OnStarted() => Object.Find<SimpleButtonUI>()!.AddInteractableBlock(this);
    }
}
