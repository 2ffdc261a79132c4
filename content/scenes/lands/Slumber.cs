namespace Content.Scenes;

/// <summary>
/// Lets a land sleep until the player has been there. Every spot belongs to the nearest place at which something happens, and wakes
/// with the first mission that is done there: from the place outward, as a ring.
/// </summary>
public sealed class Slumber : Component, IFrameStep
{
    private const int Size = SleepMap.Size;
    private const float RingSpeed = 7, RingWidth = 4, FarthestRing = 40;

    /// <summary>Places that are about as near share a spot over so many metres, so that no border is seen.</summary>
    private const float Blend = 3;

    private readonly Waker[] _wakers;
    private readonly Share[] _spots = new Share[Size * Size];
    private bool _isShown;

    public Slumber(Scenery scenery, GroundPlan plan)
    {
        _wakers =
        [
            .. scenery.Places.Where(place => scenery.Missions(place).Any())
                .Select(place => new Waker(place, FirstAt(place), scenery.Waking.GetValueOrDefault(place, place.Width / 2))),
        ];
        var (low, high) = scenery.Sleeping!.Value;
        for (var i = 0; i < _spots.Length; i++)
        {
            var spot = plan.Corner + new Vector2(i % Size + 0.5f, i / Size + 0.5f) * plan.Span / Size;
            var outside = Vector2.Distance(spot, Vector2.Clamp(spot, low, high));
            _spots[i] = ShareOf(spot) with { Depth = MathF.Max(0, 1 - outside / Blend) };
        }

        int FirstAt(Place place) => scenery.Missions(place).Min(static mission => mission.Number);
    }

    public SleepMap Map { get; } = new();

    /// <summary>What is awake at the first call simply is; what wakes later is seen to.</summary>
    public void Show(Predicate<int> isDone, bool isSpreading)
    {
        foreach (var waker in _wakers)
        {
            waker.IsAwake = isDone(waker.Mission);
            if (!waker.IsAwake) waker.Ring = 0;
            else if (!_isShown || !isSpreading) waker.Ring = float.PositiveInfinity;
        }
        _isShown = true;
        Paint();
        Enabled = true;
    }

    void IFrameStep.FrameStep(float seconds)
    {
        var isSpreading = false;
        foreach (var waker in _wakers)
        {
            if (!waker.IsAwake || float.IsInfinity(waker.Ring)) continue;
            waker.Ring = waker.Ring < FarthestRing ? waker.Ring + seconds * RingSpeed : float.PositiveInfinity;
            isSpreading = true;
        }
        if (!isSpreading) Enabled = false;
        else if (World.Views.IsPainting) Paint();
    }

    private void Paint()
    {
        for (var i = 0; i < _spots.Length; i++)
        {
            ref readonly var spot = ref _spots[i];
            var share = 0.5f * Math.Clamp(1 - (spot.ToSecond - spot.ToFirst) / Blend, 0, 1);
            Map.Cells[i] = (byte)(255 * spot.Depth * float.Lerp(spot.First.SleepAt(spot.ToFirst), spot.Second.SleepAt(spot.ToSecond), share));
        }
        Map.Changed();
    }

    private Share ShareOf(Vector2 spot)
    {
        Share share = new(_wakers[0], float.MaxValue, _wakers[0], float.MaxValue);
        foreach (var waker in _wakers)
        {
            var distance = MathF.Max(0, Vector2.Distance(spot, waker.Place.At) - waker.Reach);
            if (distance < share.ToFirst) share = new(waker, distance, share.First, share.ToFirst);
            else if (distance < share.ToSecond) share = share with { Second = waker, ToSecond = distance };
        }
        return share;
    }

    /// <summary>The two places that are nearest to a spot, the metres to them, and how deeply it can sleep at all.</summary>
    private readonly record struct Share(Waker First, float ToFirst, Waker Second, float ToSecond, float Depth = 1);

    private sealed record Waker(Place Place, int Mission, float Reach)
    {
        public bool IsAwake { get; set; }

        /// <summary>How many metres far it has woken the land.</summary>
        public float Ring { get; set; }

        public float SleepAt(float distance) => Math.Clamp(1 - (Ring - distance) / RingWidth, 0, 1);
    }
}
