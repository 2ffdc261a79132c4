using Content.Scenes;

namespace Content.Checks;

/// <summary>What the player sees of a spot, with the rider two steps before it. What hides the rider himself fades, but for its foot.</summary>
internal sealed class PlayersView(Countryside country, SceneryStage stage)
{
    private const float Near = 10, Breast = 1.2f; // metres

    private readonly View[] _grown = [.. country.Trees.Select(tree => country.Make(tree).Get<View>())];

    /// <summary>Finds for each of these points that cannot be seen a thing that hides it.</summary>
    /// <param name="points">Near the spot.</param>
    /// <param name="spot">Where the rider goes.</param>
    /// <param name="onlyLow">Leaves out what may fade.</param>
    /// <param name="fromAfar">He is not there yet, so that nothing fades.</param>
    /// <param name="from">The camera, if it does not look as it does when he is there.</param>
    public View[] WhatHides(Vector3[] points, Vector3 spot, bool onlyLow = false, bool fromAfar = false, Vector3? from = null)
    {
        var eye = from ?? spot + CameraRig.FromPadAhead;
        var standing = stage.Object.All<View>().Where(static view => view.Mesh != null && view.Object.IsActive);
        var near = standing.Concat(_grown).Where(view => Vector3.Distance(view.Object.Position, spot) < Near);
        var stays = near.ToLookup(view => fromAfar || (onlyLow ? IsLow(view) : !Hides(view, eye, spot + Vector3.UnitY * Breast)));
        return [.. points.Select(point => stays[true].FirstOrDefault(view => Hides(view, eye, point)) ?? FindFoot(point)).OfType<View>()];

        View? FindFoot(Vector3 point) => stays[false].FirstOrDefault(view =>
            view.Object.Position.Y + view.FootHeight - point.Y is > 0 and var up && Hides(view, Vector3.Lerp(point, eye, up / (eye.Y - point.Y)), point));
    }

    /// <summary>Names the worst one.</summary>
    public static string Worst(View[] hiding) => hiding.CountBy(static view => view.Object.Name).MaxBy(static pair => pair.Value).Key;

    private static bool IsLow(View view) => view.Mesh!.High.Y * view.Object.Scale.Y < SeeThrough.LeastHeight;

    private static bool Hides(View view, Vector3 eye, Vector3 point) => view.Mesh!.Meets(view.Object.ToLocal(eye), view.Object.ToLocal(point));
}
