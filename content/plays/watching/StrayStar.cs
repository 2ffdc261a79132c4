namespace Content.Plays;

/// <summary>The star with a level belongs to whatever it is nearest to in the picture. That has to be something which takes this level.</summary>
internal static class StrayStar
{
    public static string? Find(World world)
    {
        if (WorldText.Find(world, "level_of_thing") is not { IsActive: true } star) return null;
        var camera = world.Views.Camera!;
        var there = camera.ToScreen(star.Position).AsVector2();
        var heaps = world.All<BreakableItem>().FindAll(static one => one is { IsWorking: true, IsDestroyed: false });
        var nearest = heaps.MinBy(one => Away(one.Center.Position))!;
        var level = star.Get<Text>().Value;
        if (nearest.LevelToClear.ToString() != level) return $"level {level} hangs over {nearest.Object.Path}";
        var pad = world.All<SpendArea>().Find(area => area.IsWorking && area.IsEnabled && Away(area.Object.Position) < Away(nearest.Center.Position));
        return pad == null ? null : $"level {level} hangs over {pad.Object.Path}";

        float Away(Vector3 thing) => Vector2.Distance(camera.ToScreen(thing).AsVector2(), there);
    }
}
