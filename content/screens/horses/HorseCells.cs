/*
 * Makes cells for horses and the scrolling lists that hold them. Cell gives an object its button
 * parts and a paint callback; Tile and Line differ in size and painter, and Strip and Lines pass
 * one of them to a HorseCollection as its cell template. The painters read the cell on each draw,
 * so a new selection, level or state needs no rebuild.
 */
using Content.Interface;
using static Content.Interface.Theme;
using static Engine.Tree;

namespace Content.Screens;

/// <summary>Horses in lists: as small tiles side by side, or as lines with their names.</summary>
public static class HorseCells
{
    public const float TileSize = 150, LineHeight = 124;

    private const int MostStars = 3;

    /// <summary>The portrait with its stars and level; a tick on the chosen ones.</summary>
    public static readonly Template Tile = new("HorseTile", one =>
    {
        const float star = 38, sign = 54;
        var cell = Cell(one.Size(TileSize, TileSize), PaintTile);
        var stars = Box().On((brush, box) => brush.Stars(box.X, box.Middle.Y, cell.Stars, MostStars, star));
        var corner = Box().On((brush, box) => PaintSign(brush, box, cell));
        // The stars take about 105 of the tile's 150 and hang 9 below its edge, while the sign
        // stands out 13 at the upper right corner. A list therefore needs some padding around its
        // tiles, or its crop cuts them.
        one.Holding(stars.Size(2.76f * star, star).At(0.5f, 1, 0, 9), corner.Size(sign, sign).At(1, 0, 13, -13));
    });

    public static readonly Template Line = new("HorseLine", one => Cell(one.Size(Rectangle.Fill, LineHeight), PaintLine));

    /// <summary>Tiles from left to right, with a <see cref="HorseCollection"/>. As wide as there is room.</summary>
    public static SceneObject Strip() =>
        List(Row(Gap).Pad(Gap), Tile, new() { MovesAcross = true, MovesDown = false }).Size(Rectangle.Fill, TileSize + 2 * Gap);

    /// <summary>Lines from top to bottom, with a <see cref="HorseCollection"/>. Takes all the room there is.</summary>
    public static SceneObject Lines() => List(Column(Gap).Pad(Near, Near, Gap + Hair, Gap).Wide(), Line, new()).Full();

    private static SceneObject List(SceneObject content, Template cell, Scroll scroll)
    {
        // The scroll is shared by the collection, the bar and the box itself, so each list needs
        // one of its own.
        var list = new HorseCollection { Viewport = scroll, Content = content, StableCellTemplate = cell };
        return Box(content, Parts.ScrollBar(scroll)).Named("horses").With(new Crop(), scroll, list);
    }

    /// <summary>Makes a cell of an object, whatever it is to look like.</summary>
    public static HorseStableCellUI Cell(SceneObject one, Action<Brush, Rect, HorseStableCellUI> paint)
    {
        var cell = new HorseStableCellUI { ClickButton = new() };
        one.With(new Button(), new TouchHandler(), new Give(), new ButtonClickSoundUI(), cell.ClickButton, cell).On((brush, box) =>
        {
            // Cells out of sight are skipped. The margin allows for paint outside the box, such as
            // the rim of a chosen cell.
            if (brush.CanSee(box.Grow(Gap))) paint(brush, box, cell);
        });
        return cell;
    }

    private static void PaintTile(Brush brush, Rect box, HorseStableCellUI cell)
    {
        PaintPlate(brush, box, cell);
        var picture = box.Grow(-9);
        brush.Portrait(picture, cell.Icon, ToneOf(cell.Rarity));
        brush.Text(cell.LevelText, picture.X + 9, picture.Y + 18, On(ToneOf(cell.Rarity), 26));
    }

    private static void PaintSign(Brush brush, Rect box, HorseStableCellUI cell)
    {
        // The tick goes before the state's icon, and with neither nothing is drawn.
        if ((cell.IsSelected ? Icon.Check.Sprite : cell.State?.Icon) is { } sign) brush.Sign(box.Middle, box.Width, sign, Cream);
    }

    private static void PaintLine(Brush brush, Rect box, HorseStableCellUI cell)
    {
        PaintPlate(brush, box, cell);
        var picture = new Rect(box.X, box.Y, box.Height, box.Height).Grow(-10);
        brush.Portrait(picture, cell.Icon, ToneOf(cell.Rarity));
        // The badge is centred 46 from the right edge and 62 wide, so it begins 77 from that edge;
        // keeping 84 free leaves 7 between it and the name.
        var (left, right) = (picture.Right + Near, box.Right - (cell.State == null ? Near : 84));
        var name = cell.BindingHorse.Personal.Name;
        brush.Text(name, left, box.Y + 42, brush.Fitting(name, Body with { Size = 40 }, right - left));
        brush.Stars(left - 2, box.Y + 86, cell.Stars, MostStars, 36);
        brush.Text(cell.LevelText, left + 108, box.Y + 87, Small);
        if (cell.State?.Icon is not { } state) return;
        var badge = Rect.Around(new(box.Right - 46, box.Middle.Y), 62, 62);
        brush.Hole(badge, 20);
        brush.Icon(state, badge.Middle, 52);
    }

    private static void PaintPlate(Brush brush, Rect box, HorseStableCellUI cell)
    {
        // Grown by 7 in size and corner alike, so that an even rim is left once the white plate
        // covers the rest.
        if (cell.IsSelected) brush.Raised(box.Grow(7), Honey, Round + 7);
        else brush.Panel(box.Move(0, 6), Round, PaperLip);
        brush.Panel(box, Round, White, PaperLow);
        brush.Ring(box, Round, 2, Well, Theme.Line);
    }
}
