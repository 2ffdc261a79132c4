/*
 * Sets up a hand pump and the WaterPump that works with its area, bar and handle, then connects it
 * to each washing place. Connect works out the corners of one pipe, has Lay put a length and a
 * joint between each two, and gives the water a path along the same corners.
 */
using Content.Tables;

namespace Content.Places;

/// <summary>Fills the troughs of the washing places through pipes. A main runs past its front, and a branch leads from that to each trough.</summary>
internal static class YardPump
{
    private const float Main = 2.3f, PipeHeight = 0.1f;

    private static readonly SpeedNode Flow = new(5, 8, Curve.Line());

    public static void Build(Site site)
    {
        var pump = new HandPump(site);
        // Handed to the pump while still empty; the callback in Links fills it.
        var connections = new List<PipeConnection>();
        var water = site.Object.Add(new WaterPump
        {
            UniqueID = site.Name,
            Connections = connections,
            WaterPrefab = site.Scene.Kit.Pieces.Template("water_ball"),
            InteractableArea = pump.Area,
            ProgressBar = pump.Bar,
            SiphonHandle = pump.Handle,
            Work = pump.Show(),
        });
        pump.TellWhen(() => !water.HasWork, "Full to the brim!");
        // Put off until the links are made, since Connect reads the trough of each place and so
        // needs those places built.
        site.Scene.Links.Add(() => connections.AddRange(site.Scene.Places.OfKind(PlaceKind.WashingPlace).Select(place => Connect(site, place))));
    }

    private static PipeConnection Connect(Site pump, Site place)
    {
        var trough = place.Object.Get<LiquidHolder>();
        var end = pump.Object.ToLocal(trough.Object.ToWorld(new(0.95f, 0, 0))) with { Y = PipeHeight };
        // From the spout to the main, along it to the trough's X, across to the trough and up:
        // five corners, four lengths.
        Vector3[] corners = [HandPump.Spout with { Y = PipeHeight }, new(0, PipeHeight, Main), end with { Z = Main }, end, end with { Y = 0.75f }];
        var pipe = pump.Object.AddChild($"Pipe to {place.Name}").Off();
        for (var i = 1; i < corners.Length; i++) Lay(pump, pipe, corners[i - 1], corners[i]);
        // Pipes are laid in the pump's own space, but the path runs in world space and ends in the
        // trough.
        Vector3[] way = [.. corners.Select(pump.Object.ToWorld), trough.Object.Position with { Y = 0.6f }];
        var player = pump.Object.Add(new SplinePathPlayer { Path = new(way, isSmooth: false), DefaultSpeedSettings = Flow });
        return new(place.Builder, trough, player, pipe);
    }

    private static void Lay(Site pump, SceneObject pipe, Vector3 from, Vector3 to)
    {
        var length = pipe.AddChild("Length");
        var joint = pipe.AddChild("Joint");
        length.LocalPosition = from;
        length.LocalRotation = Angles.Look(to - from);
        // Only Z is stretched, along the direction it looks: corners 3 apart give a scale of 3.
        length.LocalScale = new(1, 1, Vector3.Distance(from, to));
        length.Add(pump.View("pipe"));
        joint.LocalPosition = to;
        joint.Add(pump.View("pipe_joint"));
    }
}
