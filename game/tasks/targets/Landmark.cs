namespace GameCore.Gameplay.Tasks;

/// <summary>
/// Stands where hints lead, and knows what is meant there. That has a warm line from when a mission shows it until the rider has come, or
/// for as long as one looks for it.
/// </summary>
public sealed class Landmark(Func<IEnumerable<SceneObject>> things) : Component
{
    private const float There = 2; // metres
    private const float Longest = 9; // seconds

    private IPlayer? _player; // none where nobody plays
    private Highlight? _highlight;
    private Routine _showing;

    /// <summary>Somebody is still to find it.</summary>
    public bool IsMeant => _highlight is { IsOutlined: true };

    /// <param name="spot">Where he is to go.</param>
    /// <param name="isWanted">Asked in every frame.</param>
    public void Show(SceneObject spot, Func<bool> isWanted)
    {
        _highlight ??= Object.Add(new Highlight { Parts = things });
        World.Routines.Replace(ref _showing, Shine(_highlight, spot, isWanted), Object);
    }

    protected override void OnDisabled() => _highlight?.IsOutlined = false;

    [Inject]
    private void Construct(IPlayer? player = null) => _player = player;

    private IEnumerator<Wait> Shine(Highlight highlight, SceneObject spot, Func<bool> isWanted)
    {
        highlight.IsOutlined = true;
        for (var left = Longest; left > 0 && isWanted() && !HasCome(spot); left -= World.Clock.Delta) yield return Wait.Frame;
        highlight.IsOutlined = false;
    }

    private bool HasCome(SceneObject spot) =>
        !spot.IsAlive() || _player != null && Flattening.Flat(spot.Position - _player.CurrentMoveController.Transform.Position).Length() < There;
}
