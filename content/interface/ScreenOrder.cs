namespace Content.Interface;

/// <summary>Which screens lie on which, and which cover which. Drawing goes by the layers, covering by the orders.</summary>
public static class ScreenOrder
{
    public static readonly UIElementGroupsSettings Groups = new()
    {
        Groups =
        [
            new("Joystick", 0),
            new("World", 10),
            new("Hud", 20),
            new("Screens", 100),
            new("Popups", 200),
            new("Offers", 300),
            new("Particles", 400),
            new("Tutorial", 500),
            new("Comics", 600),
            new("Fader", 900),
        ],
    };

    /// <summary>Canvases outside of the root.</summary>
    public const int Results = 640, Messages = 650, Rating = 700, Cards = 950, KeyFrame = 990;

    public static readonly RootElementSettings Joystick = Beneath("Joystick", -50);
    public static readonly RootElementSettings WorldLabels = Beneath("World", -40);
    public static readonly RootElementSettings Hud = Beneath("Hud", -30);
    public static readonly RootElementSettings Offers = Beneath("Offers", -20);
    public static readonly RootElementSettings Particles = Beneath("Particles", -10);

    /// <summary>An offer waits beneath every screen, lesson and comic. Only the one for gems is opened from inside of screens, and lies above them.</summary>
    public static readonly RootElementSettings OfferWindow = Over("Offers", 0, 60), GemOffer = Over("Offers", 1, 210);

    public static readonly RootElementSettings Stables = Over("Screens", 0, 100);
    public static readonly RootElementSettings Breeding = Over("Screens", 1, 110);
    public static readonly RootElementSettings AssistantSelection = Over("Screens", 2, 120);
    public static readonly RootElementSettings HorseSelection = Over("Screens", 3, 130);
    public static readonly RootElementSettings GlobalMap = Over("Screens", 4, 140);
    public static readonly RootElementSettings Shop = Over("Screens", 5, 150);
    public static readonly RootElementSettings ChainOffer = Over("Popups", 0, 160);
    public static readonly RootElementSettings NewHorse = Over("Popups", 1, 170);
    public static readonly RootElementSettings LevelUp = Over("Popups", 2, 180);
    public static readonly RootElementSettings Settings = Over("Popups", 3, 220);
    public static readonly RootElementSettings Highlight = Over("Tutorial", 0, 300);
    public static readonly RootElementSettings Comic = Over("Comics", 0, 400);
    public static readonly RootElementSettings Fader = Over("Fader", 0, 1000) with { LiveCycle = RootElementLifeCycleType.Permanent };

    /// <summary>There from the start, and stays while screens come and go.</summary>
    private static RootElementSettings Beneath(string group, float order) =>
        new() { GroupName = group, IsShownAtStart = true, ChainSettings = new() { Category = ChainSegmentCategory.Background, Order = order } };

    private static RootElementSettings Over(string group, int place, float order) =>
        new() { GroupName = group, SiblingIndex = place, ChainSettings = new() { Order = order } };
}
