using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>
/// Whether the player sees the pads and prices that a mission sends him to, with the rider two steps before them. What hides the
/// rider himself fades, and a counter may hide some of the spot behind it.
/// </summary>
internal sealed class PadSight(Mission mission, Scenery scenery, SceneryStage stage, Faults faults)
{
    private const int Samples = 5; // along each side of a pad, and along a price
    private const float Half = 0.85f, HalfPrice = 1.2f, Near = 10, Breast = 1.2f; // metres
    private const float MostHidden = 0.25f, MostOfPrice = 0.1f;

    private static readonly Vector3 Price = new(0, 1.75f, 0.6f);

    public void Run()
    {
        foreach (var pad in scenery.Marks.Where(mark => mark.Kind is MarkKind.Pay or MarkKind.Take or MarkKind.Drop && mark.Missions.Contains(mission)))
        {
            var eye = pad.Position + CameraRig.FromPadAhead;
            var tall = Views(pad.Position).Where(view => !Hides(view, eye, pad.Position + Vector3.UnitY * Breast)).ToArray();
            Look(pad, "pad", Ground(pad.Position), eye, tall, MostHidden);
            if (pad.Kind == MarkKind.Pay) Look(pad, "price", Along(pad.Position + Price, HalfPrice), eye, tall, MostOfPrice);
        }
    }

    private void Look(Mark pad, string what, Vector3[] points, Vector3 eye, View[] views, float most)
    {
        var hiding = points.Select(point => Array.Find(views, view => Hides(view, eye, point))).OfType<View>().ToArray();
        if (hiding.Length <= points.Length * most) return;
        var worst = hiding.CountBy(static view => view.Object.Name).MaxBy(static pair => pair.Value).Key;
        faults.Add(pad.Where, $"{100 * hiding.Length / points.Length} % of the {what} of {mission.Name} is hidden, most of it by the {worst}");
    }

    private IEnumerable<View> Views(Vector3 around) => stage.Object.All<View>().Where(view =>
        view.Mesh != null && view.Object.IsActive && Vector3.Distance(view.Object.Position, around) < Near);

    private static Vector3[] Ground(Vector3 middle) =>
        [.. Enumerable.Range(0, Samples).SelectMany(row => Along(middle + new Vector3(0, 0.05f, Share(row) * Half), Half))];

    private static Vector3[] Along(Vector3 middle, float half) => [.. Enumerable.Range(0, Samples).Select(i => middle + Vector3.UnitX * (Share(i) * half))];

    /// <summary>From -1 to 1.</summary>
    private static float Share(int sample) => 2 * sample / (Samples - 1f) - 1;

    private static bool Hides(View view, Vector3 eye, Vector3 point) => view.Mesh!.Meets(view.Object.ToLocal(eye), view.Object.ToLocal(point));
}
