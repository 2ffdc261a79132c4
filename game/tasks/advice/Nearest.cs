namespace GameCore.Gameplay.Tasks;

/// <summary>Keeps the nearest of the things that it is shown.</summary>
internal struct Nearest(Vector3 from)
{
    private float _least = float.MaxValue;

    public SceneObject? Found { get; private set; }

    public void Consider(SceneObject? one)
    {
        if (one == null) return;
        var distance = Vector3.DistanceSquared(one.Position, from);
        if (distance < _least)
        {
            Found = one;
            _least = distance;
        }
    }
}
