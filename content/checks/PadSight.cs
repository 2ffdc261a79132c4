using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Whether the player sees the pads and prices that a mission sends him to, and what else he may use from then on. A counter may hide some of the spot
/// behind it, but what is too low to fade hides nothing of the pad's picture.
/// </summary>
internal sealed class PadSight(Mission mission, Scenery scenery, PlayersView sight, Faults faults)
{
    private const int Samples = 5; // along each side of a pad, and along a price
    private const float Half = 0.85f, HalfPrice = 1.2f, Emblem = 0.45f; // metres
    private const float Aside = 4; // metres: what hides the pad from there, but not the rider, does not fade
    private const float MostHidden = 0.25f, MostOfPrice = 0.1f, MostFromSide = 0.5f;

    private static readonly Vector3 Price = new(0, 1.75f, 0.6f), Paint = new(0, 0.05f, 0);

    public void Run()
    {
        foreach (var pad in scenery.Marks.Where(mark => mark.Kind is MarkKind.Pay or MarkKind.Take or MarkKind.Drop && IsNew(mark)))
        {
            Look(pad, "pad", Ground(pad.Position), MostHidden);
            Look(pad, "picture", Along(pad.Position + Paint, Emblem), most: 0, onlyLow: true);
            if (pad.Kind != MarkKind.Pay) continue;
            Look(pad, "price", Along(pad.Position + Price, HalfPrice), MostOfPrice);
            foreach (var aside in (float[])[-Aside, Aside]) Look(pad, "pad from one side", Ground(pad.Position), MostFromSide, aside: aside);
        }
    }

    /// <summary>The mission sends him there, or nothing ever does and it is the first in which the pad lies there.</summary>
    private bool IsNew(Mark pad) => pad.Missions.Length > 0 ? pad.Missions.Contains(mission)
        : Array.Find(MissionTable.All, one => one.Scene == mission.Scene && pad.During.Include(one.Number)) == mission;

    private void Look(Mark pad, string what, Vector3[] points, float most, bool onlyLow = false, float aside = 0)
    {
        var hiding = sight.WhatHides(points, pad.Position + Vector3.UnitX * aside, onlyLow);
        if (hiding.Length <= points.Length * most) return;
        var share = 100 * hiding.Length / points.Length;
        faults.Add(pad.Where, $"{share} % of the {what} of {pad.Place.Name} is hidden in {mission.Name}, most of it by the {PlayersView.Worst(hiding)}");
    }

    public static Vector3[] Ground(Vector3 middle) =>
        [.. Enumerable.Range(0, Samples).SelectMany(row => Along(middle + Paint + Vector3.UnitZ * (Share(row) * Half), Half))];

    private static Vector3[] Along(Vector3 middle, float half) => [.. Enumerable.Range(0, Samples).Select(i => middle + Vector3.UnitX * (Share(i) * half))];

    /// <summary>From -1 to 1.</summary>
    private static float Share(int sample) => 2 * sample / (Samples - 1f) - 1;
}
