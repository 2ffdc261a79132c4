namespace Content.Helpers;

/// <summary>
/// He has nothing to do, and tells a rider who stays beside him what he waits for. Once is enough for a good while: that is how it should be, and
/// nobody has to help him.
/// </summary>
/// <param name="isIdle">Whether that is what this helper waits for.</param>
internal sealed class Awaits(Predicate<SceneObject> isIdle) : Excuse
{
    protected override float Patience => 2.5f;

    protected override float Silence => 600;

    protected override bool Holds => Rider.Stood() > Patience && IsHeard && isIdle(Object) && !HasOther;
}
