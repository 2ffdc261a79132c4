using GameCore.Gameplay.AI;

namespace GameCore.Gameplay.Interactable;

// Whoever has just paid for a stall stands in it. He steps out for his horse, to where he sees her and nobody works.
public sealed partial class HorseTreat
{
    private const float Bulk = 1.6f, Aside = 2.1f, Settling = 1.2f; // metres from the middle of the stall, and seconds

    /// <summary>Seen from above the picture: beside her best, and before her only if need be.</summary>
    private static readonly float[] Bearings = [90, 70, 110, 45, 135, 0, 180];

    private double _settledAt;

    private Workplaces Workplaces => field ??= new(World);

    private bool IsSteppingAside => World.Clock.Time < _settledAt;

    private void MakeRoom(RidingHorseActor horse)
    {
        if (_player.CurrentMoveController != _player.MoveController || _player.IsMoving) return;
        if (Vector3.Distance(Rider, Stall.Position) >= Bulk || FindRoom(horse.Object.Position) is not { } spot) return;
        _player.StepUpTo(spot);
        _settledAt = World.Clock.Time + Settling;
    }

    /// <summary>Rather on the side from which she does not come.</summary>
    private Vector3? FindRoom(Vector3 horse)
    {
        var side = horse.X < Stall.Position.X ? 1 : -1;
        foreach (var bearing in Bearings)
            foreach (var turn in (ReadOnlySpan<float>)[side * bearing, -side * bearing])
            {
                var spot = Stall.Position + Vector3.Transform(Vector3.UnitZ * Aside, Angles.Turn(0, turn, 0));
                if (World.Space.Ways.IsFree(spot) && World.Space.Ways.IsStraight(Rider, spot) && !Workplaces.AreUnder(spot)) return spot;
            }
        return null;
    }
}
