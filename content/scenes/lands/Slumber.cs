namespace Content.Scenes;

/// <summary>
/// Lets a land sleep until the player has been there. Every spot belongs to the nearest place at which something happens, and wakes
/// with the first mission that is done there: from the place outward, as a ring.
/// </summary>
public sealed class Slumber : Component, IFrameStep, IAwakening
{
    private const int Size = SleepMap.Size;
    private const float RingSpeed = 7, RingWidth = 4, FarthestRing = 40;
    private const float InPicture = 9; // metres around the rider

    /// <summary>Places that are about as near share a spot over so many metres, so that no border is seen.</summary>
    private const float Blend = 3;

    private readonly Waker[] _wakers;
    private readonly Share[][] _spots = new Share[Size * Size][];
    private bool _isShown;

    public Slumber(Scenery scenery, GroundPlan plan)
    {
        _wakers =
        [
            .. scenery.Places.Where(place => scenery.Missions(place).Any())
                .Select(place => new Waker(place, FirstAt(place), scenery.Waking.GetValueOrDefault(place, place.Width / 2))),
        ];
        var (low, high) = scenery.Sleeping!.Value;
        var distances = new float[_wakers.Length];
        for (var i = 0; i < _spots.Length; i++)
        {
            var spot = plan.Corner + new Vector2(i % Size + 0.5f, i / Size + 0.5f) * plan.Span / Size;
            var outside = Vector2.Distance(spot, Vector2.Clamp(spot, low, high));
            _spots[i] = SharesOf(spot, MathF.Max(0, 1 - outside / Blend), distances);
        }

        int FirstAt(Place place) => scenery.Missions(place).Min(static mission => mission.Number);
    }

    public SleepMap Map { get; } = new();

    public bool IsInSight
    {
        get
        {
            if (!Enabled || World.Find<Intent>() is not { } rider) return false;
            foreach (var waker in _wakers)
                if (waker.IsSpreadingNear(Flattening.Flat(rider.Here))) return true;
            return false;
        }
    }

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
            if (!waker.IsSpreading) continue;
            waker.Ring = waker.Ring < FarthestRing ? waker.Ring + seconds * RingSpeed : float.PositiveInfinity;
            isSpreading = true;
        }
        if (World.Views.IsPainting || !isSpreading) Paint(); // its end also where nobody looks meanwhile
        Enabled = isSpreading;
    }

    private void Paint()
    {
        for (var i = 0; i < _spots.Length; i++)
        {
            var sleep = 0f;
            foreach (var (waker, distance, part) in _spots[i]) sleep += part * waker.SleepAt(distance);
            Map.Cells[i] = (byte)(255 * sleep);
        }
        Map.Changed();
    }

    /// <summary>All places that are about as near as the nearest one, by how near they are.</summary>
    private Share[] SharesOf(Vector2 spot, float depth, float[] distances)
    {
        for (var i = 0; i < distances.Length; i++) distances[i] = MathF.Max(0, Vector2.Distance(spot, _wakers[i].Place.At) - _wakers[i].Reach);
        var farthest = distances.Min() + Blend;
        var (count, all) = (0, 0f);
        foreach (var distance in distances)
        {
            if (distance >= farthest) continue;
            count++;
            all += farthest - distance;
        }
        var shares = new Share[count];
        for (var i = distances.Length - 1; count > 0; i--)
            if (distances[i] < farthest) shares[--count] = new(_wakers[i], distances[i], depth * (farthest - distances[i]) / all);
        return shares;
    }

    /// <summary>How many metres it is to a place, and how much of a spot's sleep is up to it.</summary>
    private readonly record struct Share(Waker Waker, float Distance, float Part);

    private sealed record Waker(Place Place, int Mission, float Reach)
    {
        public bool IsAwake { get; set; }

        /// <summary>How many metres far it has woken the land.</summary>
        public float Ring { get; set; }

        public bool IsSpreading => IsAwake && !float.IsInfinity(Ring);

        /// <summary>Whoever stands there sees it come, or spread around him.</summary>
        public bool IsSpreadingNear(Vector2 spot)
        {
            var distance = MathF.Max(0, Vector2.Distance(spot, Place.At) - Reach);
            return IsSpreading && distance < InPicture && Ring < distance + InPicture + RingWidth;
        }

        public float SleepAt(float distance) => Math.Clamp(1 - (Ring - distance) / RingWidth, 0, 1);
    }
}
