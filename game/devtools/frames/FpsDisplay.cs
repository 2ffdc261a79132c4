/*
 * Builds a small panel of three numbers, hidden at first, that a corner of the screen switches on
 * and off. Build puts the counter and this display on the same scene object; on a frame step the
 * display copies the counter's three results into its labels, and Show picks the text and the
 * colour of each.
 */
using static Engine.Tree;

namespace Kestrum.DeveloperUtilities.FpsCounter;

/// <summary>Average, highest and lowest frames a second, in the colour of how good they are. Ten clicks into the top right corner show them.</summary>
internal sealed class FpsDisplay : Component, IFrameStep
{
    private const int Order = 1001;

    /// <summary>
    /// Must stay in falling order and end with 0, because Show takes the first row that the number
    /// reaches.
    /// </summary>
    private static readonly (int MinFPS, Color Color)[] Colors = [(55, Color.Hex(0x7BE07B)), (30, Color.Hex(0xFFD56B)), (0, Color.Hex(0xFF7B6B))];
    private static readonly string[] Numbers = [.. Enumerable.Range(0, 1000).Select(number => number.ToString("D2"))]; // no text is made in a frame

    private readonly FpsCounter _counter = new();
    private readonly Text[] _labels = [.. Enumerable.Range(0, 3).Select(_ => new Text { Style = PlainLook.Text })];

    public static SceneObject Build()
    {
        var display = new FpsDisplay();
        // The labels are filled by index: average, highest, lowest.
        var numbers = Row(10, [.. display._labels.Select(label => Box().Size(64, 44).With(label))]).Named("Fps").At(1, 0, -60, 8)
            .On(PlainLook.Panel).With(display._counter, display).Off();
        // The corner stands beside the numbers and not within them, so switching them off leaves
        // it there to bring them back.
        return Box(numbers, CornerClicks.Build("FpsCorner", 1, () => numbers.Active = !numbers.Active)).Named("Frames").With(new Canvas { Order = Order });
    }

    void IFrameStep.FrameStep(float seconds)
    {
        Show(_labels[0], _counter.AverageFPS);
        Show(_labels[1], _counter.HighestPFS);
        Show(_labels[2], _counter.LowersFPS);
    }

    private static void Show(Text label, int number)
    {
        // 7 shows as "07" and 1200 as "999". The colour below goes by the unclamped number: 42
        // misses 55, reaches 30 and takes the second colour.
        label.Value = Numbers[Math.Clamp(number, 0, Numbers.Length - 1)];
        foreach (var (least, color) in Colors)
        {
            if (number < least) continue;
            label.Color = color;
            return;
        }
    }
}
