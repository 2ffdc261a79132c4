/// <summary>Jumps to another place after a while.</summary>
internal sealed class DelayedTeleport : Component
{
    public Vector3 TargetPosition { get; init; }
    public float DelayTime { get; init; } = 2;

    /// <summary>
    /// Each enabling starts the wait anew, and switching the object off before it is over ends the
    /// routine, so no jump follows.
    /// </summary>
    protected override void OnEnabled() => Run(Teleport());

    private IEnumerator<Wait> Teleport()
    {
        yield return Wait.Seconds(DelayTime);
        Object.Position = TargetPosition;
        World.Log.Info($"[{Object.Name}] is now at {TargetPosition}");
    }
}
