using Content.Art.Effects;
using Content.Sounds;

namespace Content.Economy;

/// <summary>A large door that stays shut for a long part of the story. Once its key has turned, both leaves swing inward.</summary>
/// <param name="leaf">Hinged at its own origin, and reaching along x.</param>
/// <param name="lintel">What is left of the door without its leaves.</param>
/// <param name="width">From hinge to hinge.</param>
internal sealed class LockedDoor(Mesh leaf, Mesh lintel, float width) : Component
{
    private const float Open = 105, Swinging = 1.4f; // degrees, seconds

    /// <summary>Ends when it is open.</summary>
    public Tween Swing()
    {
        Object.Get<View>().Mesh = lintel;
        EconomyEffects.Placed.Build(Object.AddChild("Dust", Vector3.UnitY));
        Object.AddChild("Creak").Add(new Heard("barn-open") { Carries = true });
        SwingLeaf(side: -1);
        return SwingLeaf(side: 1);
    }

    private Tween SwingLeaf(int side)
    {
        var hinge = Object.AddChild("Hinge", new(side * width / 2, 0, 0), Angles.Turn(0, side < 0 ? 0 : 180, 0));
        hinge.Add(new View(leaf));
        return hinge.TurnBy(new(0, -side * Open, 0), Swinging).With(Ease.InOutSine);
    }
}
