using Content.Interface;
using Content.Templates;

namespace Content.Plays;

/// <summary>
/// "watch-plates" looks on from there, until it is said again or the game restarts, and names each price, fee or the like that lies over another one
/// for longer than it takes to make room, and whatever is to be read in the air, words and wishes too, that lies so long under a counter or a panel.
/// "covered-plates" is how many these were.
/// </summary>
internal sealed class PlateWatch : LooksOn
{
    private const float Glance = 0.2f; // seconds
    private const int Glances = 4; // after so many it does not make room any more
    private const float Read = 0.5f; // of its opacity
    private const float Rim = 3; // pixels around what is written there

    private readonly Dictionary<(ShyPlate, ShyPlate?), int> _over = [];
    private readonly HashSet<string> _told = [];
    private readonly IPlayStage _stage;
    private double _next;

    private PlateWatch(IPlayStage stage) => _stage = stage;

    public static void Teach(PlayWords words) => Teach<PlateWatch>(words, "watch-plates", static stage => new(stage),
        ("covered-plates", static watch => $"{watch._told.Count}"));

    protected override void Look()
    {
        if (_stage.World.Clock.Time < _next) return;
        _next = _stage.World.Clock.Time + Glance;
        var all = Working<ShyPlate>(_stage.World).FindAll(IsRead);
        var plates = all.FindAll(static plate => plate is { Order: not null, Weight: not PlateWeight.Blow });
        var boxes = plates.ConvertAll(BoxOf);
        HashSet<(ShyPlate, ShyPlate?)> now = [];
        for (var i = 0; i < plates.Count; i++)
            for (var k = 0; k < i; k++)
                if (boxes[i].Overlap(boxes[k]) is { Width: > 0, Height: > 0 }) now.Add((plates[k], plates[i]));
        foreach (var plate in all)
            if (_stage.World.Find<HudEdges>()?.Touches(BoxOf(plate)) == true) now.Add((plate, null));
        foreach (var gone in _over.Keys.Except(now).ToList()) _over.Remove(gone);
        foreach (var pair in now)
            if ((_over[pair] = _over.GetValueOrDefault(pair) + 1) == Glances) Tell(pair);
    }

    private static Rect BoxOf(ShyPlate plate) => Plates.OnWindow(plate.Object).Grow(-Rim);

    /// <summary>Words are a group of their own on their plate.</summary>
    private static bool IsRead(ShyPlate plate) =>
        plate.Object.All<Group>().TrueForAll(static one => one.Opacity > Read) && plate.Object.FindAbove<Canvas>() is { Opacity: > Read };

    private void Tell((ShyPlate One, ShyPlate? Other) pair)
    {
        var both = $"{pair.One.Object.Path} and {pair.Other?.Object.Path ?? "the HUD"}";
        if (_told.Add(both)) _stage.Print($"{both} lie over each other");
    }
}
