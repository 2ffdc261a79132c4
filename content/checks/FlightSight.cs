using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether one sees what the camera flies to when a mission begins: the nearest thing to clear, from whichever side the player comes.</summary>
internal sealed class FlightSight(Mission mission, SceneryStage stage, PlayersView sight, Faults faults)
{
    private const float MostHidden = 0.5f, Aside = 0.3f, Over = 0.05f; // the latter two in metres

    /// <summary>Before those things are cleared.</summary>
    public void Run()
    {
        if (!mission.HasCameraHint) return;
        var things = stage.ClearedIn(mission).ToArray();
        var hidden = things.Where(thing => IsHidden(thing, things)).ToArray();
        if (hidden.Length > things.Length * MostHidden)
            faults.Add(mission.Line.Where, $"the camera flies to {mission.Name} and sees {things.Length - hidden.Length} of {things.Length} things there");
    }

    private bool IsHidden(SceneObject thing, SceneObject[] things)
    {
        var top = thing.Position + Vector3.UnitY * (thing.All<View>().Max(static view => view.Mesh?.High.Y ?? 0) * thing.Scale.Y + Over);
        Vector3[] points = [top - Vector3.UnitX * Aside, top, top + Vector3.UnitX * Aside];
        var hiding = sight.WhatHides(points, thing.Position, from: thing.Position + CameraRig.FromPlace);
        return hiding.Count(view => !things.Contains(view.Object)) > points.Length * MostHidden;
    }
}
