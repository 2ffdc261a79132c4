/*
 * Builds the writings that float over a thing under the axe: two numbers from one helper, and
 * signs with a health bar and a level notice. All hang on a canvas whose sizes are in units, a
 * hundred to the metre. Numbers and bar stand under a plate of weight Blow, which in PlateOrder
 * outweighs no other. The notice stands outside such a plate.
 */
using Content.Art;
using Content.Interface;

namespace Content.Templates;

/// <summary>What is written over a thing under the axe: damage, health, and the level that it takes.</summary>
public static class HitWords
{
    private const float UnitsPerMetre = 100;
    private const float OnThing = -70; // seen from above, whatever hangs higher belongs to what stands behind
    /// <summary>
    /// Rim is taken off once from width and height, so the fills measure 102 by 12 on a backing of
    /// 110 by 20.
    /// </summary>
    private const float BarWidth = 110, BarHeight = 20, Rim = 8, NumberWidth = 90, NumberHeight = 60;

    public static Template Damage { get; } = Number("Damage", Theme.On(Theme.Grey, 64));

    public static Template Critical { get; } = Number("Critical", Theme.On(Theme.Honey, 96) with { Top = Theme.Honey.Top });

    public static Template Signs { get; } = new("Signs", signs =>
    {
        var canvas = OnCanvas(signs);
        var bar = Shy(canvas, BarWidth, BarHeight).Add(new SceneObject("Health") { Active = false });
        bar.Add(new Rectangle { Width = BarWidth, Height = BarHeight });
        // Backing, damage and health are added in this order because the two fills are equally
        // large, and health has to lie over damage for both to be seen.
        Strip(bar, Palette.Dark.ToColor().WithOpacity(0.75f), BarWidth, BarHeight);
        var damage = Strip(bar, Palette.Cream.ToColor(), BarWidth - Rim, BarHeight - Rim);
        var health = Strip(bar, Palette.Terracotta.ToColor(), BarWidth - Rim, BarHeight - Rim);

        var notice = canvas.Add(new SceneObject("Level") { Active = false });
        notice.Add(new Rectangle()).Position = new(0, OnThing);
        // IsSaid is not set, so PlateOrder makes no plate give way to this notice.
        notice.Add(new Readable());
        var text = notice.Add(new Text { Style = Theme.On(Theme.Red, 60) });
        signs.Add(new BreakableItemUI
        {
            ProgressBar = signs.Add(new BreakableItemProgressBar { Content = bar.Add(new Group()), FillBar = health, DamageBar = damage }),
            NeedLevelNotification = signs.Add(new NeedLevelNotificationText { Content = notice.Add(new Group()), NotificationText = text }),
        });
    });

    private static Template Number(string name, TextStyle style) => new(name, number =>
    {
        // DamageText gets this child as its content, not the plate, so the plate keeps its own
        // rectangle of 90 by 60.
        var content = Shy(OnCanvas(number), NumberWidth, NumberHeight).AddChild("Number");
        content.Add(new Rectangle());
        number.Add(new DamageText { Content = content.Add(new Group()), Number = content.Add(new Text { Style = style }) });
    });

    private static SceneObject OnCanvas(SceneObject one) => Floating.At(one, "Canvas", default, 1 / UnitsPerMetre);

    /// <summary>A blow hits a whole heap, and half a dozen of these at once would bury the rider.</summary>
    private static SceneObject Shy(SceneObject canvas, float width, float height) =>
        canvas.AddChild("Shy").With(new Rectangle { Width = width, Height = height }, new ShyPlate { Glass = 0.1f, Weight = PlateWeight.Blow });

    private static Image Strip(SceneObject under, Color color, float width, float height)
    {
        var strip = under.AddChild("Strip");
        strip.Add(new Rectangle { Width = width, Height = height });
        // Half the height rounds the ends fully: 10 for the backing, 6 for the fills.
        return strip.Add(new Image { IsPlain = true, Color = color, Radius = height / 2, FillWay = FillWay.FromLeft });
    }
}
