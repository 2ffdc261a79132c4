using Content.Art;
using Content.Sounds;

namespace Content.Horses;

/// <summary>A heap of straw that somebody breathes in. Who it is looks out as soon as the rider is sent to clear the way there.</summary>
internal sealed class HidesInStraw(Kit kit, SceneObject head, BreakableGroup way) : Component
{
    private const float Size = 1.5f, Rustling = 0.7f, Every = 0.5f;

    private static readonly Vector2 Pause = new(1.5f, 3.5f); // seconds

    protected override void OnStarted()
    {
        Run(Rustle());
        Run(LookOut());
    }

    private IEnumerator<Wait> Rustle()
    {
        var heap = Object.AddChild("Heap");
        heap.LocalScale = new(Size);
        heap.Add(new View(kit.Pieces["hay_heap"]));
        for (; ; )
        {
            yield return Wait.Seconds(float.Lerp(Pause.X, Pause.Y, World.LookChance.NextSingle()));
            yield return heap.PunchScale(new(0.12f, 0.3f, 0.12f), Rustling).UntilEnd();
        }
    }

    private IEnumerator<Wait> LookOut()
    {
        while (way.NearestLeft(Object.Position) is not { IsAskedFor: true }) yield return Wait.Seconds(Every);
        head.Active = true;
    }
}
