namespace Content.Art.Horses;

/// <summary>Random places on the coat that keep a distance from each other, for spots, rings and stars.</summary>
public sealed class Spots
{
    private readonly List<(Vector3 At, float Luck)> _spots = [];

    public Spots(Texel[] texels, float distance, int tries, Predicate<Texel> where)
    {
        var random = new Random(5);
        for (var i = 0; i < tries; i++)
        {
            var texel = texels[random.Next(texels.Length)];
            if (texel.Ring == 0 || texel.Part != Part.Fur || !where(texel)) continue;
            if (_spots.TrueForAll(s => Vector3.DistanceSquared(s.At, texel.At) > distance * distance)) _spots.Add((texel.At, random.NextSingle()));
        }
        _spots.Sort((a, b) => a.At.Z.CompareTo(b.At.Z));
    }

    /// <summary>How far the nearest spot is, where it is, and a random number of its own.</summary>
    public (float Distance, Vector3 At, float Luck) Nearest(Vector3 p)
    {
        int low = 0, high = _spots.Count;
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (_spots[middle].At.Z < p.Z) low = middle + 1;
            else high = middle;
        }
        var best = float.MaxValue;
        var found = 0;
        for (var i = low; i < _spots.Count && _spots[i].At.Z - p.Z < best; i++) Try(i);
        for (var i = low - 1; i >= 0 && p.Z - _spots[i].At.Z < best; i--) Try(i);
        return (best, _spots[found].At, _spots[found].Luck);

        void Try(int i)
        {
            var distance = Vector3.Distance(_spots[i].At, p);
            if (distance < best)
            {
                best = distance;
                found = i;
            }
        }
    }
}
