/// <summary>
/// Plays the way into the developer tools through real input events: a long press on the version
/// label, the code, then a tool's button. The local helpers feed the events and find their targets
/// by name in the scene, so the names used here must match those that AccessPanel.Build gives.
/// </summary>
public class AccessTests
{
    [Fact]
    public void Only_a_long_press_and_the_right_code_open_the_tools()
    {
        var consoleIsOpen = false;
        using var test = new TestWorld(game => game.BindExisting(new DevToolsConfig("7351")));
        test.World.Lasting.Add(AccessPanel.Build(() => consoleIsOpen = !consoleIsOpen));
        var version = Tree.Box().Named("version").Size(200, 60).At(0, 1).With(new DeveloperPanelEnabler());
        test.World.Lasting.Add(Tree.Box(version).With(new Canvas()));
        // Positions for clicking come from the laid out rectangles, so one step has to pass before
        // the first press.
        test.Step();

        // The limit lies between the two presses: 4.8 seconds are too short, 5.2 are enough.
        Hold(4.8f);
        Assert.False(Is("AccessPanel"));
        Hold(5.2f);
        Assert.True(Is("AccessPanel"));
        Write("735");
        Assert.False(Is("DeveloperTools"));
        // The field keeps its digits after a failed try, so this one completes 735 to 7351.
        Write("1");
        Assert.True(Is("DeveloperTools") && !Is("AccessPanel"));
        Click("ToolConsole");
        Assert.True(consoleIsOpen);

        bool Is(string name) => test.World.Lasting.Child(name)!.IsActive;
        Vector2 Middle(string name) => test.World.Lasting.Child(name)!.Rectangle.OnWindow.Middle;

        // One step follows each event, so a press and its release are never handled in the same
        // frame.
        void Feed(InputKind kind, Vector2 point = default, string? text = null)
        {
            test.World.Input.Feed(new InputEvent { Kind = kind, Point = point, Text = text });
            test.Step();
        }

        void Click(string name)
        {
            Feed(InputKind.PointerDown, Middle(name));
            Feed(InputKind.PointerUp, Middle(name));
        }

        void Hold(float seconds)
        {
            Feed(InputKind.PointerDown, Middle("version"));
            test.Run(seconds);
            Feed(InputKind.PointerUp, Middle("version"));
        }

        void Write(string digits)
        {
            Click("AccessCode");
            Feed(InputKind.Text, text: digits);
            Click("AccessLogin");
        }
    }
}
