using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>
/// Plays on as a sensible player would: goes where the arrow leads, waits there for what happens, and presses what lights up.
/// It knows nothing of prices, piles or shelves, so wherever the hints fall silent it is stuck, like a newcomer.
/// </summary>
/// <param name="stage">Where it plays.</param>
/// <param name="tell">Hears of each new mission.</param>
/// <param name="stuck">Makes an error of what was expected and what was found.</param>
/// <param name="means">What it has in hand.</param>
internal sealed class Follower(IWorldStage stage, Action<string> tell, Func<string, string, Exception> stuck, Means means = Means.Stick)
{
    private const float Patience = 180, Reach = 0.6f, Stay = 3.2f; // the latter as long as the rider thinks before he gives up a load for his axe

    private const float Fruitless = 40, OtherSide = 1.2f; // seconds, metres

    /// <summary>After the last mission, for what the story's end brings up.</summary>
    private const float Lingering = 10;

    private readonly Legs _legs = new(stage, means);
    private readonly Hand _hand = new(stage, means);
    private double _changed, _begun;
    private (string? Mission, double Progress, double Lacking) _seen;

    /// <summary>The seconds that one mission may take.</summary>
    public float Pace { get; init; } = float.PositiveInfinity;

    private string Where => $"with the rider at {_legs.Rider?.Position} and the arrow on {Arrow?.Path ?? "nothing"}";

    private TaskLoader? Story => StoryWords.Story(stage);

    private SceneObject? Arrow => Story?.CurrentTask?.Target is { IsCompleted: false } target ? target.GetWaypoint() : null;

    public IEnumerable Play(int missions) => Play((first, current) => current - first < missions);

    /// <summary>Until that many missions are done since the story began.</summary>
    public IEnumerable PlayThrough(int last) => Play((_, current) => current < last);

    /// <param name="goesOn">Is told how many missions were done at the beginning, and how many are now.</param>
    private IEnumerable Play(Func<int, int, bool> goesOn)
    {
        var first = Story?.ObjectiveIndex ?? -1;
        var current = Story?.ObjectiveIndex ?? -1;
        _changed = _begun = stage.World.Clock.RealTime;
        while (goesOn(first, current) && !IsOver)
        {
            foreach (var frame in Act()) yield return frame;
            yield return null;
            if (Story is not { } story) continue;
            if (story.ObjectiveIndex is >= 0 and var next && next != current)
            {
                first = first < 0 ? next : first;
                current = next;
                _begun = stage.World.Clock.RealTime;
                tell($"{stage.World.Clock.RealTime,7:0} s  {story.CurrentTask!.Objective.UniqueID}");
            }
            Watch(story);
        }
        if (!IsOver) yield break;
        for (var end = stage.World.Clock.RealTime + Lingering; stage.World.Clock.RealTime < end;)
        {
            foreach (var frame in Answers.Find(_hand) ?? Array.Empty<object>()) yield return frame; // the wish that is left would lead away
            yield return null;
        }
    }

    /// <summary>Something has to change now and then: the mission, its count, or what its price still lacks. A purse may fill by itself.</summary>
    private void Watch(TaskLoader story)
    {
        var target = story.CurrentTask?.Target;
        var lacking = target?.Resources?.Sum(static part => (double)part.RemainCost) ?? 0;
        var seen = (story.CurrentTask?.Objective.UniqueID, (double)(target?.Progress ?? 0), lacking);
        if (seen != _seen)
        {
            _seen = seen;
            _changed = stage.World.Clock.RealTime;
        }
        if (stage.World.Clock.RealTime - _begun > Pace)
            throw stuck($"each mission within {Pace} s", $"{story.CurrentTask?.Objective.UniqueID} still running, {Where}");
        if (stage.World.Clock.RealTime - _changed <= Patience) return;
        throw stuck($"mission {story.CurrentTask?.Objective.UniqueID} to go on", $"nothing new in {Patience} s, {Where}");
    }

    private IEnumerable Act()
    {
        if (Answers.Find(_hand) is { } frames) return frames;
        if (Arrow is not { } goal) return Array.Empty<object>();
        return goal.Has<JumpObstacle>(out _) ? RideOver(goal) : GoTo(goal);
    }

    /// <summary>From a run-up across the fence to the other side.</summary>
    private IEnumerable RideOver(SceneObject fence)
    {
        const float RunUp = 4.5f;
        if (_legs.Rider is not { } rider) yield break;
        var side = fence.ToLocal(rider.Position).Z < 0 ? -RunUp : RunUp;
        foreach (var frame in _legs.Walk(() => fence.ToWorld(new(0, 0, side)), near: 1, seconds: 15)) yield return frame;
        foreach (var frame in _legs.Head(fence.ToWorld(new(0, 0, -side)), seconds: 4)) yield return frame;
    }

    /// <summary>
    /// Stands there for a moment: things break, coins fly and guests are served only while he does. Who has come on a horse gets
    /// off, there or where it does not fit through.
    /// </summary>
    private IEnumerable GoTo(SceneObject goal)
    {
        var hasRidden = IsMounted;
        if (goal.Has<SpendArea>(out _) && _legs.DistanceTo(goal.Position) < Reach) // it may have come up under him, and waits for a step
            foreach (var frame in _legs.Head(goal.Position + 2 * Vector3.UnitZ, seconds: 0.15f)) yield return frame;
        var aside = IsFruitless(goal) ? ToOtherSide(goal) : default;
        foreach (var frame in _legs.Walk(() => Arrow == goal ? goal.Position + aside : null, Reach, seconds: 40)) yield return frame;
        if (Arrow != goal) yield break;
        var isFar = _legs.DistanceTo(goal.Position) > 3 * Reach;
        if ((hasRidden || isFar) && IsMounted && stage.World.Find<Hud>() is { } hud)
        {
            if (!IsInSaddle) yield break; // whoever presses again while he gets off calls his horse back
            foreach (var frame in _hand.Click(hud.DismountButton)) yield return frame;
            yield break;
        }
        var until = stage.World.Clock.RealTime + Stay;
        while (stage.World.Clock.RealTime < until && Arrow == goal) yield return null;
    }

    /// <summary>The nearest spot may lie on the wrong side of a wall, where nothing comes of standing.</summary>
    private bool IsFruitless(SceneObject goal) => goal.Has<BreakableItem>(out _) && stage.World.Clock.RealTime - _changed > Fruitless;

    private Vector3 ToOtherSide(SceneObject goal) =>
        _legs.Rider is { } rider ? Vector3.Normalize((goal.Position - rider.Position) with { Y = 0 }) * OtherSide : default;

    /// <summary>The story is told, and what is left is never done.</summary>
    public bool IsOver => Story?.CurrentTask?.Objective is FoalsOfEachRarityObjective;

    private bool IsMounted => stage.World.Find<MountHub>() is { IsMounted: true };

    /// <summary>And neither gets on nor off.</summary>
    private bool IsInSaddle => stage.World.Find<MountHub>() is { RidingHorseActor.RidingMoveController.IsEnabled: true };
}
