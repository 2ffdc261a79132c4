using Content.Interface;

namespace Content.Screens;

/// <summary>
/// Where a lesson's hand and words lie on a screen: where they cover least of what the player reads or presses there. All boxes are seen from the
/// middle of the page, y down.
/// </summary>
internal sealed class LessonRoom(Rectangle page)
{
    private const float Margin = 30, Ring = 16, Step = 32; // the ring around what is lit
    private const int Steps = 30; // to each side
    private const float ButtonCost = 50, TextCost = 12, PictureCost = 8, HandCost = 60, LitCost = 400; // of what is hidden
    private const float LostCost = 50, FarCost = 0.008f; // for a hand of which much is beyond the window; for each unit from what is lit
    private const float Ribbon = 38; // a banner hangs out so far on both sides of its title
    private const float Touched = 0.03f, Large = 60_000; // what is larger than this remains to be seen

    private const float PlateCost = 40, Bearable = 12; // of something in the world, and what is no reason to move away
    private const float HalfGoal = 0.7f; // metres

    private static readonly Rect Fist = new(-10, 0, 105, 130); // as seen from its tip
    private static readonly Vector2[] Sides = [new(1, 1), new(-1, 1), new(1, -1), new(-1, -1)];
    private static readonly Vector2 Corner = new(0.4f, 0.36f), Edge = new(0.1f, 0.52f); // of the control's size, from its middle: beside its word, or below it

    private readonly List<(Rect Box, float Cost)> _kept = [];

    /// <summary>Notes what is to be seen in the screen around a control.</summary>
    /// <param name="pressed">May be covered by a finger, unlike its word.</param>
    public void Look(SceneObject lit, SceneObject pressed)
    {
        _kept.Clear();
        if (lit.FindAbove<UIRootElementMono>() is not { } screen) return;
        foreach (var button in screen.Object.All<Button>())
            if (button.Object != pressed && button.Object != lit) Keep(button, ButtonCost);
        foreach (var drawn in screen.Object.All<Graphic>())
            if (drawn.Rectangle.Children.Count == 0 && !Flies(drawn)) // others are what this lies on
            {
                Keep(drawn, drawn is Text ? TextCost : PictureCost);
                if (drawn.Object.Name == "title" && drawn.Object.Parent?.Find<Graphic>() is { } banner) Keep(banner, PictureCost, Ribbon);
            }

        void Keep(Component one, float cost, float around = 0)
        {
            if (!one.IsWorking || one.Object.Find<Rectangle>() is not { } place) return;
            var box = BoxOf(place).Grow(around);
            _kept.Add((box, cost * MathF.Min(1, Large / MathF.Max(1, box.Width * box.Height))));
        }

        static bool Flies(Graphic drawn) => drawn.Object.FindAbove<ResourceUIParticle>() != null; // a coin on its way to the purse drives no words away
    }

    /// <summary>Notes what he is told, asked to pay or sent to meanwhile, out there behind the counters, and himself with his horse.</summary>
    public void LookOut(World world)
    {
        if (world.Find<IPlayer>()?.CurrentMoveController?.Transform.Find<Silhouette>() is { } rider) _kept.Add((BoxOf(Plates.OnWindow(rider)), PlateCost));
        foreach (var plate in world.All<Readable>())
            if (plate.Box is { Width: > 0, Height: > 0 } box) _kept.Add((BoxOf(box), PlateCost));
        if (world.Views.Camera is not { } camera || world.Find<TaskLoader>()?.CurrentTask?.Target.GetFocusTarget() is not { } goal) return;
        if (goal.FindAbove<BreakableGroup>() is not { } heap) KeepGoal(camera, goal);
        else
            foreach (var thing in heap.Object.All<BreakableItem>())
                if (thing.IsInteractable) KeepGoal(camera, thing.Object);
    }

    private void KeepGoal(Camera camera, SceneObject goal)
    {
        if (camera.ToScreen(goal.Position + Vector3.UnitY * HalfGoal) is not { Z: > 0 } seen) return;
        var size = 2 * HalfGoal * camera.PixelsInMetre(seen.Z);
        _kept.Add((BoxOf(Rect.Around(seen.AsVector2(), size, size)), PlateCost));
    }

    /// <summary>Something has come to lie below it that one would like to see.</summary>
    public bool IsInWay(Rect words) => Covered(words) > Bearable;

    public Rect BoxOf(Rectangle thing) => BoxOf(thing.OnWindow);

    private Rect BoxOf(Rect box)
    {
        var scale = page.Object.FindAbove<Canvas>()!.Scale;
        return Rect.Around(page.FromWindow(box.Middle) * new Vector2(1, -1), box.Width / scale, box.Height / scale);
    }

    /// <summary>The spot that the finger taps, and the side from which the hand comes: right and below are 1. The words then keep off it.</summary>
    public (Vector2 Tip, Vector2 From) PlaceHand(Rect pressed)
    {
        var (best, least) = ((Tip: default(Vector2), From: Vector2.One), float.PositiveInfinity);
        var window = Rect.Around(default, page.Size.X, page.Size.Y);
        foreach (var spot in (ReadOnlySpan<Vector2>)[Corner, Edge])
        {
            foreach (var side in Sides)
            {
                var tip = pressed.Middle + spot * side * pressed.Size;
                var hand = HandAt(tip, side);
                var covered = Covered(hand) + (window.Contains(hand.Middle + hand.Size / 4 * side) ? 0 : LostCost);
                if (covered < least) (best, least) = ((tip, side), covered);
            }
        }
        _kept.Add((HandAt(best.Tip, best.From), HandCost));
        return best;
    }

    /// <summary>The middle of the words, which never lie over what is lit.</summary>
    public Vector2 PlaceWords(Rect lit, Vector2 size)
    {
        lit = lit.Grow(Ring);
        var most = Vector2.Max(Vector2.Zero, (page.Size - size) / 2 - new Vector2(Margin));
        var (best, least) = (default(Vector2), float.PositiveInfinity);
        for (var x = -Steps; x <= Steps; x++)
            for (var y = -Steps; y <= Steps; y++) Weigh(Vector2.Clamp(lit.Middle + new Vector2(x, y) * Step, -most, most));
        return best;

        void Weigh(Vector2 place)
        {
            var box = Rect.Around(place, size.X, size.Y);
            var covered = Covered(box) + Hidden(lit, box) * LitCost + Vector2.Distance(place, lit.Middle) * FarCost;
            if (covered < least) (best, least) = (place, covered);
        }
    }

    private static Rect HandAt(Vector2 tip, Vector2 from) => Rect.Around(tip + Fist.Middle * from, Fist.Width, Fist.Height);

    /// <summary>An edge may be touched; but of a word a third is enough to make it unreadable, and a small button counts as much as a large one.</summary>
    private static float Hidden(Rect thing, Rect by)
    {
        var both = thing.Overlap(by);
        return Math.Clamp(3 * both.Width * both.Height / MathF.Max(1, thing.Width * thing.Height) - Touched, 0, 1);
    }

    private float Covered(Rect place)
    {
        var covered = 0f;
        foreach (var (box, cost) in _kept) covered += Hidden(box, place) * cost;
        return covered;
    }
}
