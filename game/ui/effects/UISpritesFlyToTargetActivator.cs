/*
 * Launches icons from around one rectangle towards the middle of another, by way of a
 * UIParticleAnimator. The shorter Play overloads fill in what they are not given from the
 * properties and end in the longest one. That one makes a Burst for each call and launches its
 * icons together or, through the Spawn routine, in steps. Each icon reports to its Burst on
 * arrival, and the last one sets off the callback.
 */
namespace GameCore.UI;

/// <summary>Sends a handful of icons from one thing on the screen to another.</summary>
public sealed class UISpritesFlyToTargetActivator : Component
{
    public required UIParticleAnimator ParticleAnimator { get; init; }
    public required Rectangle FromUI { get; init; }
    public required Rectangle ToUI { get; init; }
    public Sprite[] Sprites { get; init; } = [];
    public int SpawnCount { get; init; } = 5;
    public bool SpawnWithDelay { get; init; }
    public float SpawnDelaySeconds { get; init; } = 0.05f;
    public int SpawnPerStep { get; init; } = 1;
    public Vector2 RandomOffsetX { get; init; } = new(-100, 100);
    public Vector2 RandomOffsetY { get; init; } = new(-100, 100);

    public void Play(Action? onComplete = null) => Play(SpawnCount, onComplete);

    public void Play(int count, Action? onComplete) => Play(count, SpawnWithDelay, SpawnDelaySeconds, SpawnPerStep, onComplete);

    public void Play(int count, bool spawnWithDelay, float delaySeconds, Action? onComplete) =>
        Play(count, spawnWithDelay, delaySeconds, SpawnPerStep, onComplete);

    /// <summary>Calls back once, when the last icon of this burst has arrived, or at once when there is none.</summary>
    public void Play(int count, bool spawnWithDelay, float delaySeconds, int spawnPerStep, Action? onComplete)
    {
        // An empty list is worth a warning only if icons were asked for.
        if (Sprites.Length == 0 && count > 0) World.Log.Warning("[UISpritesFlyToTargetActivator] Sprites list is empty.");
        if (Sprites.Length == 0 || count <= 0)
        {
            onComplete?.Invoke();
            return;
        }
        var burst = new Burst(count, onComplete);
        // Without a positive delay all icons leave in this very call; otherwise the routine
        // launches them over time.
        if (!spawnWithDelay || delaySeconds <= 0)
            for (var i = 0; i < count; i++) Fly(burst);
        else World.Routines.Start(Spawn(burst, count, Math.Max(delaySeconds, 0.001f), Math.Max(spawnPerStep, 1)), Object);
    }

    private IEnumerator<Wait> Spawn(Burst burst, int count, float delay, int perStep)
    {
        while (true)
        {
            // Five icons at two a step leave as 2, 2 and 1, with a wait between the steps and none
            // after the last. The step must be at least 1, which Play sees to, or the count would
            // never fall.
            for (var i = 0; i < perStep && count > 0; i++, count--) Fly(burst);
            if (count == 0) yield break;
            yield return Wait.Seconds(delay);
        }
    }

    private void Fly(Burst burst)
    {
        var offset = new Vector2(RandomOffsetX.GetRandom(World.LookChance), RandomOffsetY.GetRandom(World.LookChance));
        // Worked out for each icon as it leaves, so in a delayed burst the later ones aim at where
        // the target is by then.
        var target = ParticleAnimator.Holder.Rectangle.FromWindow(ToUI.OnWindow.Middle);
        // The start is handed over in window coordinates, the target in those of the animator's
        // holder.
        ParticleAnimator.PlayUI(FromUI.ToWindow(offset), target, Sprites.GetRandom(World.LookChance), burst.Arrive);
    }

    /// <summary>Bursts that overlap are counted apart.</summary>
    private sealed class Burst(int remaining, Action? onComplete)
    {
        public void Arrive()
        {
            // Counts on one call from each icon; only the one that brings the count to exactly 0
            // calls back.
            if (--remaining == 0) onComplete?.Invoke();
        }
    }
}
