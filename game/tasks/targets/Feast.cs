namespace GameCore.Gameplay.Tasks;

/// <summary>While it lasts nobody is called away from it.</summary>
public sealed class Feast : Component
{
    private IPlayer _player = null!;

    /// <summary>Metres around it.</summary>
    public required float Radius { get; init; }

    public bool HasRider => IsWorking && Vector3.Distance(_player.Intent.Here, Object.Position) < Radius;

    [Inject]
    private void Construct(IPlayer player) => _player = player;
}
