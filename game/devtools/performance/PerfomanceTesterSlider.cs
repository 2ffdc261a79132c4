using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>A factor up to 1, with its value in the line above it.</summary>
internal static class PerfomanceTesterSlider
{
    /// <summary>Below it the world can hardly be made out.</summary>
    private const float Least = 0.3f;

    public static SceneObject Build(string header, string format, float value, Action<float> execute)
    {
        var name = header.TrimEnd(':', ' ');
        var label = Label(header + string.Format(format, value), PlainLook.Text).Named($"{name}Value");
        var slider = new Slider { Value = (value - Least) / (1 - Least) };
        slider.Changed += share =>
        {
            var chosen = float.Lerp(Least, 1, share);
            execute(chosen);
            label.Get<Text>().Value = header + string.Format(format, chosen);
        };
        return Column(4, label, PlainLook.Slider(name, slider)).Aligned(0).Wide();
    }
}
