using static Engine.Tree;

namespace Kestrum.DeveloperUtilities;

/// <summary>An invisible corner of the window that answers to ten clicks, however long they take.</summary>
public sealed class CornerClicks(Action onReached) : Component, IClick
{
    private const int ClicksNeeded = 10;
    private const float Side = 64 * Canvas.Height / 1920;

    private int _clicks;

    public static SceneObject Build(string name, float across, Action onReached) =>
        Box().Named(name).Size(Side, Side).At(across, 0).With(new CornerClicks(onReached));

    void IClick.Click(PointerEvent pointer)
    {
        if (++_clicks < ClicksNeeded) return;
        _clicks = 0;
        onReached();
    }
}
