namespace GameModules.InteractableSystem;

internal static class Smoothing
{
    /// <summary>Comes to a goal as fast as possible without passing it, with a speed that never jumps.</summary>
    public static Vector3 Toward(Vector3 now, Vector3 goal, ref Vector3 speed, float smoothTime, float seconds)
    {
        if (smoothTime <= 0 || now == goal && speed == default) return goal;
        var pull = 2 / smoothTime;
        var decay = MathF.Exp(-pull * seconds);
        var away = now - goal;
        var drift = (speed + pull * away) * seconds;
        speed = (speed - pull * drift) * decay;
        var next = goal + (away + drift) * decay;
        if (Vector3.DistanceSquared(next, goal) > 1e-8f) return next;
        speed = default;
        return goal;
    }
}
