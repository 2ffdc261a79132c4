using Content.Art;

namespace Content.Templates;

/// <summary>Small animals that hop about on their spot until something startles them. Then they run off, and dive into the ground.</summary>
public static class ShyAnimals
{
    /// <param name="piece">How each of them looks.</param>
    /// <param name="around">How far from the middle of their spot, at least and at most.</param>
    /// <param name="splash">What flies up where one dives.</param>
    public static ScatterController Make(Kit kit, string piece, int count, Vector2 around, string splash) => new()
    {
        Prefab = new(piece, one => one.With(
            new View(kit.Pieces[piece]),
            new ScatterIdle { JumpHeight = 0.22f, JumpForward = 0.14f, JumpBack = 0.05f, JumpDuration = 0.3f, MaxWaitTime = 4 },
            new ScatterMouse())),
        Count = count,
        SpawnRadius = around,
        RunData = new()
        {
            RunDistance = new(1.2f, 2.6f),
            RunSpeed = new(2.6f, 3.8f),
            WiggleAmplitude = new(0.2f, 0.45f),
            WiggleFrequency = new(8, 13),
            TurnSpeed = 900,
            EndJumpHeight = 0.6f,
            EndJumpDistance = 1.1f,
            DiveVfx = kit.Effects[splash],
        },
    };
}
