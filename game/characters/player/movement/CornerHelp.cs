namespace GameCore.Gameplay;

/// <summary>Keys know only eight directions. So whoever holds one against the very end of a fence slips past it by himself.</summary>
/// <param name="work">The layers of what he is not led past.</param>
internal sealed class CornerHelp(World world, uint work)
{
    private const float Reach = 1.2f, Back = 0.1f; // metres: ahead and to both sides, and back

    private readonly List<Collider> _ahead = [];
    private readonly Snag _snag = new();
    private readonly Way _way = new();

    /// <summary>Where he is to go instead, if he is caught.</summary>
    /// <param name="body">His.</param>
    /// <param name="wanted">Where he is steered; 1 long at full tilt.</param>
    /// <param name="speed">What he would make on free ground.</param>
    /// <param name="seconds">Since the last time.</param>
    public Vector3? Steer(CharacterBody body, Vector3 wanted, float speed, float seconds)
    {
        var isCaught = _snag.Catches(body.Object.Position, body.Velocity, wanted, speed, seconds);
        return isCaught && !HasWorkAhead(body, wanted) && world.Space.Ways.FindPast(body.Object.Position, new(wanted.Direction(), Back), Reach, Reach, _way)
            ? _way.Beginning
            : null;
    }

    /// <summary>Who walks into a crate wants to break it, not to get round it.</summary>
    private bool HasWorkAhead(CharacterBody body, Vector3 wanted)
    {
        var knees = body.Object.Position + Vector3.UnitY * body.Size.Step;
        world.Space.InSphere(knees + wanted * body.Size.Radius, body.Size.Radius, _ahead, work);
        return _ahead.Count > 0;
    }
}
