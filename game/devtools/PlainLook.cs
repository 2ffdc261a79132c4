/*
 * Builds the input fields, sliders and buttons of the developer tools in one shared style. Each
 * builder returns a scene object that fills the width it is given at the common row height, with
 * its background painted by a brush callback; callers may resize it afterwards.
 */
using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>How the tools look: legible on everything, and unlike anything that belongs to the game.</summary>
internal static class PlainLook
{
    public const float RowHeight = 52;

    public static readonly TextStyle Text = new(30, Color.White), Head = new(36, Color.Hex(0xFFD56B));

    private static readonly Color Dark = Color.Hex(0x1C2430, 0.94f), Darker = Color.Hex(0x0E131B), Blue = Color.Hex(0x3F6E9E);

    public static void Panel(Brush brush, Rect box) => brush.Panel(box, 10, Dark);

    public static void Field(Brush brush, Rect box) => brush.Panel(box, 10, Darker);

    public static SceneObject Input(string name, TextField field) =>
        Box(Box().Full().With(new Text { Style = Text })).Named(name).Size(Rectangle.Fill, RowHeight).On(Field).With(field);

    public static SceneObject Slider(string name, Slider slider) => Box().Named(name).Size(Rectangle.Fill, RowHeight).With(slider).On((brush, box) =>
    {
        Field(brush, box);
        // The knob is two insets wide and travels over what is left. With a width of 300, an inset
        // of 20 and a value of 0.5 it starts at 130 and ends at 170, so its middle is at 150.
        var knob = 2 * slider.Inset;
        brush.Panel(new(box.X + slider.Value * (box.Width - knob), box.Y, knob, box.Height), 10, Blue);
    });

    public static SceneObject Button(string name, string text, Action? press = null)
    {
        var button = new Button();
        // Adding a null handler is harmless in C#, so a button may be built without an action.
        button.Clicked += press;
        return Box(Label(text, Text, align: 0.5f))
            .Named(name)
            .Size(Rectangle.Fill, RowHeight)
            .On(static (brush, box) => brush.Panel(box, 10, Blue))
            .With(button);
    }
}
