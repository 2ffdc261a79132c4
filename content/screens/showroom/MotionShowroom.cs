/*
 * Lays out one sheet with a button for each loading screen and the sample controls below them.
 * Build gets messaging going, copies each template of SampleFaders under the root, and has Calls
 * make the button that shows the copy.
 */
using Content.Interface;
using static Content.Interface.Parts;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>What can move on a screen: each loading screen behind a button of its name, and controls, tabs and cards to try.</summary>
internal sealed class MotionShowroom() : ScenePlan("MotionShowroom")
{
    private const float LoadingTime = 1;

    public override void Build(Container container, SceneObject root)
    {
        new LocalMessagingClientInstaller().Install(container);
        // The installer has to run first, or there would be no client in the container to ask for.
        container.Get<IMessagingClient>().Initialize();
        // There are as many columns as templates, so they all stand in one row, and a new entry in
        // All gets its button without a change here.
        var faders = Grid(SampleFaders.All.Length, Near, [.. SampleFaders.All.Select(template => Calls(template.Copy(container, root)))]);
        var sheet = Column(Wide, Label("Loading screens", Small), faders.Wide(), SampleControls.Buttons(), SampleControls.Tabs(), SampleControls.Cards());
        root.Add(Box(sheet.Pad(Wide).Size(1800, Rectangle.Fit).OnCard()).Full().With(new Canvas { LeastWidth = 1900 }));
    }

    private static SceneObject Calls(SceneObject screen)
    {
        var fader = screen.Get<BaseSceneFaderAnimation>();
        new OneScreenComposer(screen.Container.Get<UIRoot>(), fader).Initialize();
        // Nothing is really loaded: one second after the screen reports that it shows, it is told
        // to hide again. The wait is tied to the screen, so that it does not outlast it.
        fader.OnShow += _ => screen.World.Tweens.Call(LoadingTime, () => fader.Hide()).TiedTo(screen);
        var button = Press(Blue, screen.Name, size: 30).Named($"open {screen.Name}").Size(Rectangle.Fill, 80);
        button.Add(new SimpleButtonUI()).OnClicked += () => fader.Show();
        return button;
    }
}
