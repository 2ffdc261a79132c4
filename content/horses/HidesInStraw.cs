using Content.Art;
using Content.Sounds;

namespace Content.Horses;

/// <summary>A heap of straw that somebody breathes in. Who it is shows only once it is gone.</summary>
internal sealed class HidesInStraw(Kit kit) : Component
{
    private const float Size = 1.5f, Rustling = 0.7f;

    private static readonly Vector2 Pause = new(1.5f, 3.5f); // seconds

    protected override void OnStarted() => Run(Rustle());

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
}
