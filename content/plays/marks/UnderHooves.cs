using System.Collections;
using Content.Places;

namespace Content.Plays;

/// <summary>
/// "hooves": stops on horseback at every mark in the scene, from all sides, with no more than the nose over its paint, a pair of legs
/// or the rider's hat. The mark has to notice each time that he is there.
/// </summary>
internal static class UnderHooves
{
    private const int Sides = 8;
    private const float Settling = 0.1f, Patience = 0.5f; // seconds
    private const float Within = 0.15f; // metres from the edge of the paint
    private const float Close = 0.3f; // metres
    private const float Hat = 1.6f; // metres beyond his horse: he is looked at from the south, and from above

    private const float Step = 0.5f; // metres up or down
    private const float FewSteps = 6; // metres round a counter: who is further off stands behind a fence

    /// <summary>How far ahead of the middle of the horse they are.</summary>
    private static readonly (string Name, float Ahead)[] Parts = [("nose", 1.2f), ("forelegs", 0.6f), ("hind legs", -0.55f)];

    public static void Teach(PlayWords words) => words.Line("hooves", line =>
    {
        line.EndsAfter(0);
        return stage => Try(stage, line);
    });

    private static IEnumerable Try(IPlayStage stage, PlayLine line)
    {
        var unnoticed = 0;
        var way = new Way();
        foreach (var mark in stage.World.All<GroundMark>().FindAll(static mark => mark.IsWorking && mark.Sign != GroundSign.Around))
        {
            if (mark.Object.FindAbove<TrashCan>() != null) continue; // takes nothing that is not meant for it
            var missed = "";
            foreach (var (part, offset, yaw) in WaysToStandOn(mark))
            {
                if (FindArea(stage.World, mark) is not { } area) break; // it has just been paid, or nobody waits to be served
                var began = stage.World.Clock.Time;
                while (stage.World.Clock.Time - began is var waited && (waited < Settling || waited < Patience && IsSilent(area)))
                {
                    HoofWords.Put(stage.World, mark.Object.Position + offset, yaw); // counters push it away
                    yield return null;
                }
                if (IsSilent(area) && IsBeside(mark, mark.Object.Position + offset)) missed += $", {part} at {yaw}";
            }
            if (missed == "") continue;
            unnoticed++;
            stage.Print($"{mark.Object.Path} does not notice{missed[1..]}");
        }
        if (unnoticed > 0) throw line.Wrong("an answer from every mark under the horse", $"{unnoticed} that gave none");

        // Not within a wall or a counter beside the mark, which pushes her off, nor behind one, nor on the terrace that it holds.
        bool IsBeside(GroundMark mark, Vector3 spot)
        {
            var ways = stage.World.Space.Ways;
            return MathF.Abs(stage.World.Space.HeightAt(spot) - mark.Object.Position.Y) < Step
                && ways.IsFree(spot) && ways.IsReachable(stage.World.Find<Player>()!.MoveController.Transform.Position, spot)
                && ways.Find(spot, mark.Object.Position, way) && way.Length < FewSteps;
        }
    }

    /// <summary>Where the horse stands then, as seen from the mark.</summary>
    private static IEnumerable<(string Part, Vector3 Offset, int Yaw)> WaysToStandOn(GroundMark mark)
    {
        for (var side = 0; side < Sides; side++)
        {
            var yaw = side * 360 / Sides;
            var forward = Angles.Along(yaw);
            foreach (var (name, ahead) in Parts) yield return (name, -forward * (ahead + MathF.Sign(ahead) * ToEdge(mark, forward)), yaw);
            var isBehindCounter = mark.Object.FindAbove<InteractableArea>() == null;
            if (!isBehindCounter) yield return ("hat", -Vector3.UnitZ * (Hat + ToEdge(mark, Vector3.UnitZ)), yaw);
        }
    }

    /// <summary>How far the paint reaches in a direction.</summary>
    private static float ToEdge(GroundMark mark, Vector3 way)
    {
        var along = Vector3.Abs(mark.Object.ToLocal(mark.Object.Position + way));
        return mark.Size.X / 2 / MathF.Max(along.X, along.Z) - Within;
    }

    private static bool IsSilent(InteractableArea area) =>
        area.IsInteractionEnabled && area.FindInside(one => one.Interactor.EntityType == InteractionEntityType.Player && !area.IsOutOfReach(one)) == null;

    private static InteractableArea? FindArea(World world, GroundMark mark)
    {
        if (!mark.IsAlive() || !mark.IsWorking) return null;
        var area = mark.Object.FindAbove<InteractableArea>()
            ?? world.Find<InteractableArea>(area => area.IsInteractionEnabled && Vector3.Distance(area.Object.Position, mark.Object.Position) < Close);
        return area?.IsInteractionEnabled == true ? area : null;
    }
}
