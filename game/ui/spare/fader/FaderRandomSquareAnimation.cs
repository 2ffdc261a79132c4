/*
 * Lets the squares change in a random order, shuffled anew at each Sort.
 */
namespace Kestrum.SceneFader;

public sealed class FaderRandomSquareAnimation : SquareFaderAnimation
{
    protected override void Sort(List<Image> parts) => parts.Shuffle(World.LookChance);
}
