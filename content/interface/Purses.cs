/*
 * Builds rows of currency panels. OfHud and Of each make a row, give it a layout and hand that,
 * with a panel template, to a ResourcesUI on the same row. Both templates build their panel
 * through Dress; the shop's then adds sparks to it.
 */
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Interface;

/// <summary>The rows that show what the player holds.</summary>
internal static class Purses
{
    /// <summary>
    /// Has to grow with the number of currencies, or the HUD may leave one out.
    /// </summary>
    private const int MostPurses = 8; // as many as there are

    private static readonly Template Plain = new("Purse", static one => Dress(one));

    private static readonly Template Sparkling = new("ShopPurse", static one =>
    {
        var panel = Dress(one);
        // Hangs on the icon's own object, so Dress has to run first.
        var sparks = panel.Icon.Object.Add(Box()).Add(new IconBurst { Reach = 90, Size = 34 });
        panel.Initializables.Add(one.Add(new ShopResourceFeel { ResourcePanelUI = panel, Particles = sparks }));
    });

    public static SceneObject OfHud()
    {
        var bar = Row(Tight).Named("Purses");
        return bar.With(new ResourcesUI
        {
            PanelTemplate = Plain,
            Layout = bar.Add(new DynamicLayoutUI()),
            ShownResourcesCount = MostPurses,
            ShownAtZero = CurrencyType.Money,
        });
    }

    /// <summary>What the shop sells.</summary>
    public static SceneObject OfShop() => Of(CurrencyType.Gem, CurrencyType.SkipRv).Named("ShopPurses");

    /// <summary>Also while there is none of it. Icons from the world go on landing in the HUD's row.</summary>
    public static SceneObject Of(params CurrencyType[] currencies)
    {
        var bar = Row(Near);
        // Limited by the currencies passed in, where the HUD's row is limited by a count.
        return bar.With(new ResourcesUI
        {
            PanelTemplate = Sparkling,
            Layout = bar.Add(new DynamicLayoutUI()),
            AllowedResources = [.. currencies],
            ForceShowEvenIfZero = true,
            TakesIcons = false,
        });
    }

    /// <summary>
    /// Returns the panel so that a template can build on it.
    /// </summary>
    private static ResourcePanelUI Dress(SceneObject one)
    {
        var icon = new Image { Shade = Color.Hex(0x4A2430, 0.3f) };
        var count = Label("0", Body);
        var picture = Box().Size(72, 72).With(icon);
        one.Add(new Row { Gap = Tight });
        // The picture is 72 square in a box of 68 by 60, so the icon overhangs its place by 4 in
        // width and 12 in height.
        one.Holding(Box(picture).Size(68, 60), count).Pad(0, 0, 20, 0).OnPlate();
        var flights = one.Add(Flights.To(picture));
        // The panel gets the same icon, text and animator that were laid out above, so what it
        // changes is what is seen.
        return one.Add(new ResourcePanelUI { CanvasGroup = one.Add(new Group()), Icon = icon, CountText = count.Get<Text>(), ParticleAnimator = flights });
    }
}
