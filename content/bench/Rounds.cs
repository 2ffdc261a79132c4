using Content.Plays;
using Content.Tables;

namespace Content.Bench;

/// <summary>
/// A rider who has work all over a finished scene: he collects, fetches, delivers and clears. He is put from one spot to the next,
/// since the scripted player's own thinking would take memory.
/// </summary>
internal sealed class Rounds
{
    private const float Milliseconds = 1.5f;
    private const int MostCalls = 160, FramesAtASpot = 150;

    private PlayedGame _game = null!;
    private Player _rider = null!;
    private Vector3[] _spots = [];
    private int _frames;

    public static Benchmark[] All => [Through("the ranch", LevelEnum.Ranch), Through("the forest", LevelEnum.Forest), Through("the garden", LevelEnum.Garden)];

    private static Benchmark Through(string name, LevelEnum scene)
    {
        var rounds = new Rounds();
        return new($"{name}, worked", Milliseconds, () => rounds.Prepare(scene))
        {
            Stores = () => rounds._game.Stores,
            DrawCalls = (() => rounds._game.DrawCalls, MostCalls),
        };
    }

    private Action Prepare(LevelEnum scene)
    {
        _game = new();
        _game.Play(StorySkip.Play(_game, MissionTable.All[^1], scene));
        _game.DrawFromNowOn();
        _game.Wait(10);
        _game.DeclineOffer();
        var world = _game.World;
        var ways = _game.World.Space.Ways;
        _rider = world.Find<Player>()!;
        Component[] work = [.. world.All<IncomeHolder>(), .. world.All<ItemTransferMediator>(), .. world.All<BreakableItem>()];
        var points = work.Where(static one => one.IsWorking).Select(one => ways.NearestFree(one.Object.Position));
        _spots = [.. points.Where(point => ways.IsReachable(_rider.Object.Position, point))];
        return Frame;
    }

    private void Frame()
    {
        var (spot, stayed) = Math.DivRem(_frames++, FramesAtASpot);
        if (stayed == 0) _rider.ChangePosition(_spots[spot % _spots.Length], Quaternion.Identity);
        _game.Step();
    }
}
