using Content.Interface;
using Content.Templates;
using static Engine.Tree;

namespace Content.Economy;

/// <summary>The price that floats over a spot, an icon and an amount for each currency. Neither walls nor other plates hide any of it.</summary>
internal static class PriceTag
{
    private const float Height = 1.55f, OverHead = 2.3f;
    private const int OverWishes = 1; // of guests
    private const float Clearance = 0.35f; // of the arrow above it

    private static readonly Template Line = new("Line", one =>
    {
        var icon = Picture(Icon.Coin.Sprite, 64);
        var amount = Label("", Theme.Heading).With(new Ink());
        one.With(new Rectangle(), new Row { Gap = Theme.Tight }, new ResourceLabel
        {
            LabelIMG = icon.Get<Image>(),
            LabelText = amount.Get<Text>(),
            HighlightScale = 1.05f, // it would cover its neighbour
        }).Holding(icon, amount);
    });

    public static MoveableLabelWUI Over(SceneObject spot)
    {
        var place = new KeepsInSight();
        var lines = Row(Theme.Near).Pad(20, 8, 28, 8).With(new ShyPlate { Weight = PlateWeight.Price }, place, new Readable());
        lines.On((brush, box) => brush.Bubble(box, place.SpotBelow)); // beside the purse a plain plate looks like a second one
        var tag = Floating.Over(spot, "Price", Height, isInFront: true);
        tag.Get<Canvas>().Order = OverWishes;
        tag.LocalPosition += Vector3.UnitZ * 0.6f;
        tag.Get<KeepsOffHud>().IsAllOrNothing = true;
        tag.Holding(lines);
        spot.Add(new PointerClearance(Clearance, tag));
        return tag.Add(new MoveableLabelWUI { LabelsHolder = lines, ResourceLabelTemplate = Line, WorldMoveVertical = OverHead });
    }
}
