/*
 * Builds a labelled switch that keeps no state of its own: it asks the predicate whenever it needs
 * to know.
 */
using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>Green while something is on, red while it is off.</summary>
internal static class PerfomanceTesterButton
{
    private static readonly Color On = Color.Hex(0x00FF00), Off = Color.Hex(0xFF0000);
    private static readonly TextStyle Words = new(PlainLook.Text.Size, Color.Hex(0x000000));

    public static SceneObject Build(string label, Func<bool> predicate, Action<bool> execute)
    {
        var button = new Button();
        // The state is read at the click, so the switch turns over what holds now, even if other
        // code has changed it.
        button.Clicked += () => execute(!predicate());
        return Box(Label(label, Words, align: 0.5f))
            .Named(label)
            .Size(Rectangle.Fill, PlainLook.RowHeight)
            .On((brush, box) => brush.Panel(box, 10, predicate() ? On : Off))
            .With(button);
    }
}
