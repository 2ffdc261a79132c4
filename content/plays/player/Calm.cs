using System.Collections;
using Content.Interface;

namespace Content.Plays;

/// <summary>Leaves whatever is open, as a player would, until the game is plainly his again.</summary>
internal sealed class Calm(IWorldStage stage, Func<string, string, Exception> wrong)
{
    private const float Patience = 90, Lasting = 1, NearCamera = 3;

    private static readonly Vector3[] Steps = [new(3, 0, 0), new(-3, 0, 0), new(0, 0, 3), new(0, 0, -3)];

    private readonly Hand _hand = new(stage);

    private World World => stage.World;

    /// <summary>What keeps the game from him, if anything.</summary>
    private string? Trouble =>
        World.Container.Get<SceneLoader>().LoadingState != LoadingState.FullLoaded ? "a scene that still loads"
        : World.Clock.Scale != 1 ? $"the game at speed {World.Clock.Scale}"
        : !World.Container.Get<IUIChainService>().IsRunningInBackground ? "a screen that cannot be left"
        : World.Container.Get<SteeringHolds>().IsHeld || World.Interface.Pointer.HasKeys ? "the steering held"
        : World.Find<Hud>() is not { IsDisplaying: true } hud || !IsFree(hud) ? "the HUD gone or covered"
        : World.Find<Player>() is not { CurrentMoveController.IsEnabled: true } rider ? "a rider who cannot move"
        : !IsWatched(rider) ? "the camera away from the rider"
        : null;

    /// <summary>He also steps off the mark on which he may stand: a screen that he has closed there comes only when he returns.</summary>
    public IEnumerable Reach()
    {
        foreach (var frame in LeaveScreens()) yield return frame;
        var legs = new Legs(stage);
        var here = legs.Rider!.Position;
        var ways = World.Space.Ways;
        var around = Steps.Select(step => ways.NearestFree(here + step)).Where(spot => ways.IsReachable(here, spot));
        var aside = around.DefaultIfEmpty(here).MaxBy(legs.DistanceTo);
        foreach (var frame in legs.Walk(() => aside, near: 0.5f, seconds: 3)) yield return frame;
        foreach (var frame in LeaveScreens()) yield return frame;
    }

    public IEnumerable LeaveScreens()
    {
        var end = World.Clock.RunTime + Patience;
        var troubled = World.Clock.RunTime;
        var tries = 0;
        while (World.Clock.RunTime - troubled < Lasting)
        {
            yield return null;
            if (Trouble is not { } trouble) continue;
            if (World.Clock.RunTime > end) throw wrong("the game to come to rest", trouble);
            var answer = tries++ % 2 == 0 ? Answers.Find(_hand) : null; // a popup may lie over what the answer presses
            foreach (var frame in answer ?? Escape()) yield return frame;
            troubled = World.Clock.RunTime;
        }
    }

    /// <summary>Where no screen is open, it would open one.</summary>
    private IEnumerable Escape()
    {
        if (World.Find<Hud>() is { } hud && IsFree(hud)) return _hand.Wait(0.5f);
        World.Input.Feed(new(InputKind.KeyDown, Key: Key.Escape));
        World.Input.Feed(new(InputKind.KeyUp, Key: Key.Escape));
        return _hand.Wait(0.5f);
    }

    private bool IsFree(Hud hud) => World.Interface.Pointer.IsReachable(hud.Object.FindBelow<SettingsButtonUI>()!.Object.Rectangle);

    private bool IsWatched(Player rider) =>
        World.Find<CameraBrain>() is { ActiveBlend: null, Live: { Follow: { } target } live }
        && live == World.Find<CameraController>()!.FollowVirtualCamera
        && Vector3.Distance(target.Position, rider.Object.Position) < NearCamera;
}
