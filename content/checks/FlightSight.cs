using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Whether one sees what the camera flies to when a mission begins: the nearest thing to clear, from whichever side the player comes, or
/// the spot to which he is sent.
/// </summary>
internal sealed class FlightSight(Mission mission, Scenery scenery, SceneryStage stage, PlayersView sight, Faults faults)
{
    private const int Points = 3;
    private const float MostHidden = 0.5f, Aside = 0.3f, Over = 0.05f; // the latter two in metres

    private string Flight => $"the camera flies to {mission.Name} and";

    /// <summary>Before those things are cleared.</summary>
    public void Run()
    {
        if (!mission.HasCameraHint) return;
        var things = stage.ClearedIn(mission).ToArray();
        if (things.Length == 0) LookAtSpots();
        var hidden = things.Where(thing => IsHidden(thing, things)).ToArray();
        if (hidden.Length > things.Length * MostHidden)
            faults.Add(mission.Line.Where, $"{Flight} sees {things.Length - hidden.Length} of {things.Length} things there");
    }

    private void LookAtSpots()
    {
        var spots = scenery.Marks.Where(mark => mark.Missions.Contains(mission)).ToArray();
        var hiding = spots.Select(spot => WhatHides(spot.Position + Vector3.UnitY * Over, spot.Position, scenery.FlightGoalOver(spot))).ToArray();
        if (spots.Length == 0) faults.Add(mission.Line.Where, $"{Flight} finds nothing there");
        else if (hiding.All(IsMost)) faults.Add(mission.Line.Where, $"{Flight} sees only the {PlayersView.Worst(hiding[0])} before it");
    }

    private bool IsHidden(SceneObject thing, SceneObject[] things)
    {
        var top = thing.Position + Vector3.UnitY * (thing.All<View>().Max(static view => view.Mesh?.High.Y ?? 0) * thing.Scale.Y + Over);
        return IsMost([.. WhatHides(top, thing.Position).Where(view => !things.Contains(view.Object))]);
    }

    private View[] WhatHides(Vector3 middle, Vector3 spot, Vector3? goal = null) =>
        sight.WhatHides([middle - Vector3.UnitX * Aside, middle, middle + Vector3.UnitX * Aside], spot, from: (goal ?? spot) + CameraRig.FromPlace);

    private static bool IsMost(View[] hiding) => hiding.Length > Points * MostHidden;
}
