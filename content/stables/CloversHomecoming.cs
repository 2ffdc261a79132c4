/*
 * Walks Clover from behind the back wall through a double door to her box. Through hangs the door
 * with its obstacle and adds the component, and Begin starts the walk, which waits for the roof to
 * open, frames her in a close-up and lets her go. The leaves swing when she passes a trigger on
 * the way, and the name plate stays hidden until she arrives.
 */
using Content.Art.Pieces;
using Content.Horses;
using Content.Scenes;
using Content.Sounds;

namespace Content.Stables;

/// <summary>On the player's first visit the door in the back wall swings open, and Clover walks in from the meadow to her old spot.</summary>
internal sealed class CloversHomecoming(StablePlace spot, CurveRotateTween[] leaves, OpeningRoof roof) : Component
{
    private const float FromMeadow = 5, BeforeDoor = 3.4f, DoorSeconds = 3.6f, PlateSeconds = 0.4f;

    /// <summary>
    /// Of the 3.6 seconds, the leaves take about 0.58 to open, stand open until about 2.8 and then
    /// swing shut. From the trigger to the door it is 3.4 units, at least 1.2 seconds at her top
    /// speed of 2.8, so she finds it open.
    /// </summary>
    private static readonly Curve OpenAndShut = new((0, 0), (0.16f, 1), (0.78f, 1), (1, 0));

    /// <summary>Hangs the door into the hall's wall.</summary>
    public static CloversHomecoming Through(SceneObject hall, StablePlace spot, PieceArt pieces)
    {
        hall.Add(new Obstacle { Shape = Shape.Box(new(2 * StableHall.BackLeaf, 2, 0.3f), new(StableHall.BackDoorX, 1, -StableHall.HalfDepth)) });
        // The roof must already be on the hall.
        return hall.Add(new CloversHomecoming(spot, [Leaf(side: 1), Leaf(side: -1)], hall.Get<OpeningRoof>()));

        CurveRotateTween Leaf(int side)
        {
            var hinge = hall.AddChild("Back door", new(StableHall.BackDoorX + side * StableHall.BackLeaf, 0, -StableHall.HalfDepth));
            pieces.Template("hall_back_leaf").Build(hinge).LocalRotation = Angles.Turn(0, side > 0 ? 180 : 0, 0);
            return hinge.Add(new CurveRotateTween { Rotation = new(0, side * -100, 0), Duration = DoorSeconds, Curve = OpenAndShut, ManualStart = true });
        }
    }

    public void Begin() => Run(Come());

    private IEnumerator<Wait> Come()
    {
        var clover = spot.SpawnPoint;
        var home = spot.SpawnPoint.Position;
        var plate = NamePlate.At(spot);
        plate.Active = false;
        var door = Object.ToWorld(new(StableHall.BackDoorX, home.Y, -StableHall.HalfDepth));
        var way = new Spline([door - Object.Forward * FromMeadow, door, home], isSmooth: false);
        way.AddTrigger(door - Object.Forward * BeforeDoor, new SetDoorOpenTrigger(leaves));
        clover.Add(new SplineFollower());
        var run = new CustomHorseRun(way, clover.Add(new SplineNavigator { MaxMoveSpeed = 2.8f, SpeedFactor = 12, StoppingDistance = 0.012f }), home);
        // Sets her at the start of the way before the wait for the roof, or she would be seen in
        // her box first.
        run.LineUp();
        while (roof.Openness < 0.3f) yield return Wait.Frame;
        Object.AddChild("Call").Add(new Heard("whinny"));
        var closeUp = HorseCloseUp.Begin(Object, clover, home, CloseUps.Homecoming);
        run.StartRun(onArrived: () =>
        {
            plate.Active = true;
            plate.ScaleTo(plate.LocalScale, PlateSeconds).From(Vector3.Zero).With(Ease.OutBack);
            clover.Get<HorseGreeting>().Greet();
            closeUp.Cheer();
        });
    }
}
