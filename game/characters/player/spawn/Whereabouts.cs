/*
 * Once started, a routine saves one reused record under the key that PlayerSpawner reads, then
 * waits until the rider stands still and something worth noting has changed.
 */
namespace GameCore.Gameplay.SpawnPoints;

/// <summary>Notes where the rider arrives and wherever he stops, so that the next start finds him there however the game has ended.</summary>
public sealed class Whereabouts : Component
{
    private const float LookEvery = 0.5f, Elsewhere = 1;

    private readonly WhereaboutsSaveData _record = new();
    private ISaveService _saves = null!;

    protected override void OnStarted() => Run(Watch(Object.Get<IPlayer>(), Object.Get<Intent>()));

    [Inject]
    private void Construct(ISaveService saves, Scene scene)
    {
        _saves = saves;
        _record.Scene = scene.Name;
    }

    private IEnumerator<Wait> Watch(IPlayer rider, Intent intent)
    {
        while (true)
        {
            _record.Position = OnGround();
            _record.Yaw = Object.Yaw;
            _record.HasJustPaid = intent.HasJustPaid;
            _saves.Save(WhereaboutsSaveData.Key, _record);
            // Looks every 0.5 seconds. Standing 0.6 metres from the noted spot saves nothing
            // unless HasJustPaid has changed; from 1 metre on it saves as soon as he stands.
            do yield return Wait.Seconds(LookEvery);
            while (rider.IsMoving || Vector3.Distance(OnGround(), _record.Position) < Elsewhere && intent.HasJustPaid == _record.HasJustPaid);
        }
    }

    /// <summary>
    /// Takes the height from the ground, so a rider who is above it is noted as standing on it.
    /// </summary>
    private Vector3 OnGround() => Object.Position.WithY(World.Space.HeightAt(Object.Position));
}
