/*
 * Draws a plate in the world with the portrait, the name and, for a horse that is away, a line on
 * its whereabouts. Hang builds the canvas under the place's object, and At finds it again by its
 * child name, so Hang has to come first. Paint uses the services from Construct and asks the place
 * for its horse each time it runs.
 */
using Content.Interface;
using static Content.Interface.Theme;

namespace Content.Stables;

/// <summary>Says whose box it is, and where the horse is if the box is empty. It reads the live record, so a new name is there at once.</summary>
internal sealed class NamePlate(StablePlace place) : Graphic
{
    private const string Name = "Name plate";
    private const float Width = 300, Height = 92, Metres = 1.85f, Leaning = 32;

    private IHorseIconService _portraits = null!;
    private IStableService _stable = null!;

    public static void Hang(StablePlace place, Vector3 at)
    {
        var one = place.Object.AddChild(Name);
        one.LocalPosition = at;
        one.LocalRotation = Angles.Turn(Leaning, 180, 0);
        // Turns canvas units into world units: the width of 300 becomes 1.85, and with it the
        // height of 92 becomes about 0.57.
        one.LocalScale = new(Metres / Width);
        one.Add(new Canvas { IsInWorld = true });
        one.Add(Tree.Box().Size(Width, Height).With(new NamePlate(place)));
    }

    public static SceneObject At(StablePlace place) => place.Object.Child(Name)!;

    protected override void Paint(Brush brush, Rect box)
    {
        if (place.Horse is not { } horse) return;
        var tone = ToneOf(horse.Rarity.Rarity);
        var picture = new Rect(box.X, box.Y, Height, Height).Grow(-6);
        brush.Panel(box.Grow(5), Round + 5, tone.Bottom, tone.Lip);
        brush.Panel(box, Round, Paper, PaperLow);
        brush.Portrait(picture, _portraits.GetHorseIcon(horse.UniqueID), tone);
        // Null for a horse in its box, and also when the service has no status to tell; the name
        // then stands alone, larger and centred.
        var away = place.IsHorseSeen ? null : WhereIs(horse.Personal);
        var room = box.Right - picture.Right - 2 * Tight;
        var middle = (box.Right + picture.Right) / 2;
        var style = brush.Fitting(horse.Personal.Name, Body with { Size = away == null ? 64 : 52 }, room);
        brush.Text(horse.Personal.Name, middle, box.Middle.Y - (away == null ? 0 : 17), style, 0.5f);
        if (away != null) brush.Text(away, middle, box.Middle.Y + 23, Small with { Size = 40 }, 0.5f);
    }

    /// <summary>Nobody rides in here: the horse that he has come on waits for him.</summary>
    private string? WhereIs(HorsePersonalSaveData horse) =>
        horse.ActivityStatus == ActivityStatus.Riding ? "Waits outside" : _stable.GetStatusIcons(horse)?.StringText;

    [Inject]
    private void Construct(IHorseIconService portraits, IStableService stable)
    {
        _portraits = portraits;
        _stable = stable;
    }
}
