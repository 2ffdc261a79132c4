/*
 * Puts one copy of the horse into each stall in turn and tests the painted marks in use that
 * belong to the same place. Lines run from an eye at the camera's offset to a grid of spots on the
 * mark, and those that meet the horse's meshes count as hidden. Too large a share becomes a fault.
 */
using Content.Art;
using Content.Riders;
using Content.Scenes;

namespace Content.Checks;

/// <summary>Whether a guest's horse that is being served leaves the marks in sight on which its place is worked.</summary>
internal sealed class StallSight(Scenery scenery, SceneryStage stage, Kit kit, Faults faults)
{
    private const float MostHidden = 0.25f, Half = 0.7f; // of a mark, and metres from its middle
    private const int Samples = 5;

    public void Run()
    {
        var horse = kit.Horses.Template().Copy(stage.World.Container, stage.World.Lasting);
        foreach (var stall in scenery.Marks.Where(static mark => mark.Kind == MarkKind.Stall))
        {
            var (at, yaw) = Roads.Stall(scenery, stall.Place.Name);
            horse.Place(at, Angles.Turn(0, yaw, 0));
            var body = horse.All<View>().Where(static view => view.Mesh != null).ToArray();
            foreach (var mark in scenery.Marks.Where(mark => mark.Place == stall.Place && mark.IsPainted && mark.IsUsed))
                if (ShareHidden(mark.Position, body) is > MostHidden and var share)
                    faults.Add(mark.Where, $"a horse in the stall of {mark.Place.Name} hides {100 * share:0} % of the mark");
        }
        horse.Destroy();
    }

    private static float ShareHidden(Vector3 middle, View[] body)
    {
        var eye = middle + CameraRig.FromPadAhead;
        var hidden = 0;
        for (var i = 0; i < Samples * Samples; i++)
        {
            // Columns and rows run from -1 to 1 in steps of 0.5: i = 7 gives x = 0 and z = -0.35
            // m. The divisor 2 fits five samples, so change both together.
            var point = middle + Half * new Vector3(i % Samples / 2f - 1, 0, i / Samples / 2f - 1);
            if (body.Any(view => view.Mesh!.Meets(view.Object.ToLocal(eye), view.Object.ToLocal(point)))) hidden++;
        }
        return (float)hidden / (Samples * Samples);
    }
}
