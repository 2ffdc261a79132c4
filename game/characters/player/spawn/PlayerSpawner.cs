/*
 * Builds the rider, places him before he enters the container, and then uses up the saved arrival
 * point, so that a later spawn falls back to the usual one.
 */
namespace GameCore.Gameplay.SpawnPoints;

internal sealed class PlayerSpawner(Container container, ISceneSpawnPointsService points, ISaveService saves) : IPlayerSpawner
{
    private const string Usual = "Default";

    public IPlayer Spawn(Template template, SceneObject parent)
    {
        var levels = saves.Load<LevelsSaveData>(Constants.SAVE_KEY);
        var arrival = string.IsNullOrEmpty(levels.PlayerSpawnPoint) ? Usual : levels.PlayerSpawnPoint;
        var point = points.GetSpawnPoint(arrival);
        var last = saves.Load<WhereaboutsSaveData>(WhereaboutsSaveData.Key);
        var player = template.Build(parent);
        // Both must hold: a named arrival puts him at its point even in the scene he was last in,
        // and "Default" in another scene does not use the old position.
        var hasNeverLeft = arrival == Usual && last.Scene == container.Get<Scene>().Name;
        // With no point he is placed at the origin, unturned, and ComeIn is left out.
        if (hasNeverLeft) player.Place(last.Position, Angles.Turn(0, last.Yaw, 0));
        else player.Place(point?.Position ?? default, point?.Rotation ?? Quaternion.Identity);
        player.Enter(container);
        if (hasNeverLeft && last.HasJustPaid) player.Get<Intent>().GoOnAsPayer(last.Position);
        if (!hasNeverLeft && point != null) player.Get<Intent>().ComeIn(point);
        levels.PlayerSpawnPoint = Usual; // it counts for one arrival
        saves.Save(Constants.SAVE_KEY, levels);
        return player.Get<IPlayer>();
    }
}
