namespace GameCore.Gameplay;

/// <summary>Where the key that he has held last leads from where he was when he pressed it, though his horse may have gone round what stands there.</summary>
internal sealed class Heading
{
    private const float Turn = 30; // degrees: that is another way
    private const float Aside = 1; // metres: what lies no further from his way stops a horse

    private Vector3 _from, _way;

    /// <param name="here">Where he is.</param>
    /// <param name="way">Where he is steered to; 1 long, or nothing.</param>
    public void Note(Vector3 here, Vector3 way)
    {
        if (way == default || _way != default && MathF.Abs(Angles.Between(Angles.YawOf(way), Angles.YawOf(_way))) < Turn) return;
        (_from, _way) = (here, way);
    }

    public bool LeadsTo(Vector3 spot)
    {
        var there = (spot - _from).WithY(0);
        var ahead = Vector3.Dot(there, _way);
        return ahead > 0 && Vector3.Distance(there, _way * ahead) < Aside;
    }

    public bool HasPassed(Vector3 spot, Vector3 here) => LeadsTo(spot) && IsBehind(spot, here);

    /// <summary>It lies behind him, and not because he has ridden over it.</summary>
    public bool LeadsAwayFrom(Vector3 spot, Vector3 here) => !LeadsTo(spot) && IsBehind(spot, here);

    private bool IsBehind(Vector3 spot, Vector3 here) => Vector3.Dot(spot - here, _way) < 0;
}
