using static Engine.Tree;

namespace Content.Interface;

/// <summary>What every screen has: its canvas, and the group that fades it in and out.</summary>
public static class Screen
{
    public const float LeastWidth = 1600;

    /// <summary>A template whose copies fill the window. A narrow one shows everything smaller, so that this many units fit across.</summary>
    public static Template Make(string name, Action<SceneObject> build, float leastWidth = LeastWidth) => new(name, one =>
    {
        one.With(new SafeAreaLayout(), new Canvas { LeastWidth = leastWidth }, new Group());
        build(one);
    });
}
