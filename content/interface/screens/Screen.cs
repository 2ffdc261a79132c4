using static Engine.Tree;

namespace Content.Screens;

/// <summary>What every screen has: its canvas, and how it fades in and out.</summary>
public static class Screen
{
    public static readonly AssetAnimationInstaller
        FadeIn = new FadeAnimationAssetInstaller { TargetFade = 1, NeedSetStartValue = true, Duration = 0.2f },
        FadeOut = new FadeAnimationAssetInstaller { TargetFade = 0, Duration = 0.16f };

    /// <summary>A template whose copies fill the window. A narrow one shows everything smaller, so that this many units fit across.</summary>
    public static Template Make(string name, Action<SceneObject> build, float leastWidth = 1600) => new(name, one =>
    {
        one.With(new SafeAreaLayout(), new Canvas { LeastWidth = leastWidth }, new Group());
        build(one);
    });

    /// <summary>In place of a screen that is still to come.</summary>
    public static Template ToCome(string name, RootElementSettings settings) => Make(name, one =>
        one.Add(new ScreenToCome { Settings = settings, ShowAnimationInstaller = FadeIn, HideAnimationInstaller = FadeOut }));
}
