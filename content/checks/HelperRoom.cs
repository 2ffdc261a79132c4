using Content.Helpers;
using Content.Scenes;
using Content.Tables;

namespace Content.Checks;

/// <summary>Whether the rider gets past a helper who rests, also on horseback.</summary>
internal sealed class HelperRoom(Scenery scenery, LevelEnum level, SceneryStage stage, Faults faults)
{
    private const int Directions = 12;
    private const float Knee = 0.5f, Past = 1.8f, Along = 2; // metres: half a person, a horse and some air; and how long a gap is, not to be a niche

    public void Run()
    {
        foreach (var helper in HelperRow.All.Where(helper => helper.Scene == level))
        {
            var price = scenery.Marks.First(mark => mark.Kind == MarkKind.Pay && mark.Place.Name == helper.Place);
            var home = HelperPlaces.HomeOf(price.Place, scenery);
            foreach (var mission in (int[])[price.Missions[0].Number + 1, MissionTable.All.Length + 1])
            {
                stage.Show(mission, isPopping: false);
                if (!IsInGap(home)) continue;
                faults.Add(price.Where, $"{helper.Place} rests in a passage, at {home.X:0.0} {home.Z:0.0}");
                break;
            }
        }
    }

    private bool IsInGap(Vector3 home)
    {
        for (var i = 0; i < Directions; i++)
        {
            var across = Vector3.Transform(Vector3.UnitX, Angles.Turn(0, i * 180f / Directions, 0));
            var along = Vector3.Cross(across, Vector3.UnitY);
            if (!IsOpen(home, across, Past) && !IsOpen(home, -across, Past) && IsOpen(home, along, Along) && IsOpen(home, -along, Along)) return true;
        }
        return false;
    }

    private bool IsOpen(Vector3 home, Vector3 way, float metres) => !stage.World.Space.Ray(home + Vector3.UnitY * Knee, way, metres, out _, Layers.Solid);
}
