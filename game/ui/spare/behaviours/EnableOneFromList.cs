/// <summary>Shows one of several objects, another one each time.</summary>
internal sealed class EnableOneFromList(params SceneObject[] objects) : Component
{
    protected override void OnEnabled()
    {
        foreach (var one in objects) one.Active = false;
        objects.GetRandom(World.LookChance)!.Active = true;
    }
}
