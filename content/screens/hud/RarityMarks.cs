/*
 * Paints a row of marks, one for each value of Rarity, and asks the stable at each painting which
 * of them have been raised. A single component serves the whole row, which starts switched off.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>A mark for each rarity, in its colour once a foal has grown up to be that.</summary>
internal sealed class RarityMarks : Component
{
    private const float Height = 44, Head = 40;

    private IStableService _stable = null!;

    public static SceneObject Build()
    {
        // It is made before the row because the painters of the marks hold on to it. Its stable is
        // null until Construct has run, so nothing may be painted before that.
        var marks = new RarityMarks();
        return Row(Tight, [.. Enum.GetValues<Rarity>().Select(Mark)]).Named("rarity_marks").Wide().With(marks).Off();

        SceneObject Mark(Rarity rarity) => Box().Size(Rectangle.Fill, Height).On((brush, box) => marks.Paint(brush, box, rarity));
    }

    [Inject]
    private void Construct(IStableService stable) => _stable = stable;

    private void Paint(Brush brush, Rect box, Rarity rarity)
    {
        if (_stable.HasRaised(rarity))
        {
            brush.Raised(box, ToneOf(rarity), 16);
            brush.Icon(Icon.Check.Sprite, box.Middle, Head);
        }
        else
        {
            // A rarity still lacking is a hollow with a horse in that rarity's colours, so it can
            // be told which one it is.
            brush.Hole(box, 16);
            brush.Icon(Icon.Horse.Sprite, box.Middle, Head, ToneOf(rarity).Top, ToneOf(rarity).Bottom);
        }
    }
}
