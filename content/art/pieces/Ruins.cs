using Content.Art.Shapes;
using static Content.Art.Palette;
using Recipe = System.Action<Content.Art.Shapes.MeshBuilder>;

namespace Content.Art.Pieces;

/// <summary>What the player's tool clears away later, whole and hurt: stone, iron, wrecks and what a storm has left.</summary>
public static class Ruins
{
    private static readonly uint Rust = Fixed(0xB8744F), Leaf = Rgb(0x92BE55);

    public static readonly Dictionary<string, Recipe> Recipes = new()
    {
        ["rusty_pipe"] = m => m
            .Put(Pipe, -0.55, 0.14, 0.1, yaw: 90).Put(Pipe, 0.35, 0.14, -0.4, yaw: 15, scale: 0.9).Put(upright => upright.Put(Pipe, pitch: -90), 0.5, 0, 0.2, scale: 0.75)
            .Put(wheel => wheel.Turn(Brick, 10, 0.03, (0.18, 0), (0.27, 0), (0.27, 0.07), (0.18, 0.07), (0.18, 0)).Block(0.44, 0.05, 0.07, Brick, round: 0), 0.5, 0.98, 0.2, pitch: 25),
        ["rusty_pipe_hurt"] = m => m.Put(Pipe, -0.5, 0.12, 0.1, yaw: 70, scale: 0.7).Put(Pipe, 0.2, 0.12, -0.3, yaw: 10, scale: 0.5),

        ["stone_heap"] = m => m
            .Block(0.62, 0.4, 0.5, Stone, -0.3, 0, 0.1, yaw: 15, round: 0.12).Block(0.56, 0.38, 0.52, Weathered, 0.34, 0, 0.05, yaw: -20, round: 0.12)
            .Block(0.5, 0.34, 0.44, Slate, 0.05, 0, -0.42, yaw: 40, round: 0.11).Block(0.52, 0.34, 0.46, Stone, 0, 0.36, -0.04, yaw: 60, roll: 8, round: 0.12)
            .Block(0.34, 0.24, 0.3, Slate, 0.1, 0, 0.55, yaw: 25, round: 0.09).Bead(-0.4, 0.4, 0.05, 0.14, Moss),
        ["stone_heap_hurt"] = m => m
            .Block(0.5, 0.3, 0.42, Stone, -0.25, 0, 0.1, yaw: 15, round: 0.1).Block(0.34, 0.22, 0.3, Slate, 0.3, 0, -0.1, yaw: -20, round: 0.08)
            .Block(0.24, 0.16, 0.2, Weathered, 0.1, 0, 0.45, yaw: 40, round: 0.06),

        ["old_wall"] = m => m
            .Block(0.56, 0.4, 0.5, Stone, -0.28, 0, round: 0.07).Block(0.5, 0.4, 0.48, Weathered, 0.27, 0, round: 0.07)
            .Block(0.36, 0.36, 0.46, Slate, -0.37, 0.38, round: 0.07).Block(0.6, 0.36, 0.46, Stone, 0.14, 0.38, round: 0.07)
            .Block(0.5, 0.32, 0.44, Weathered, -0.24, 0.72, 0, yaw: 4, round: 0.07).Bead(-0.3, 1.04, 0.05, 0.14, Moss).Bead(0.34, 0.74, 0.1, 0.16, Moss),
        ["old_wall_hurt"] = m => m
            .Block(0.56, 0.4, 0.5, Stone, -0.28, 0, round: 0.07).Block(0.36, 0.3, 0.4, Slate, -0.3, 0.36, 0, yaw: 20, roll: 9, round: 0.07)
            .Block(0.46, 0.3, 0.4, Weathered, 0.34, 0, 0.2, yaw: 35, round: 0.07).Block(0.3, 0.22, 0.28, Stone, 0.1, 0, 0.6, yaw: 15, round: 0.06),

        ["iron_fence"] = m => m.Put(Railing).Put(Spike, -0.5, 0, 0, scale: 1.12),
        ["iron_fence_hurt"] = m => m.Put(Spike, -0.5, 0, 0, roll: 12).Put(Spike, -0.1, 0, 0, roll: -24).Beam(-0.5, 0.3, 0, 0.5, 0.06, 0.3, Iron, 0.08, round: 0)
            .Beam(0, 0.06, 0.5, 0.7, 0.06, 0.1, Iron, 0.08, round: 0),

        ["iron_scrap"] = m => m
            .Put(Gear, -0.25, 0.05, 0.2, pitch: -25, yaw: 20).Put(Gear, 0.3, 0.32, -0.1, pitch: 60, yaw: -30, scale: 0.75).Put(Pipe, 0.15, 0.12, 0.35, yaw: 60, scale: 0.75)
            .Block(0.7, 0.06, 0.5, Slate, -0.2, 0.22, -0.35, yaw: 30, roll: 22).Block(0.3, 0.3, 0.3, Rust, 0.45, 0, 0.3, yaw: 20).Beam(-0.5, 0, -0.3, -0.1, 0.95, -0.2, Steel, 0.09, round: 0),
        ["iron_scrap_hurt"] = m => m.Put(Gear, -0.2, 0.02, 0.1, scale: 0.8).Put(Pipe, 0.25, 0.1, 0.1, yaw: 40, scale: 0.5).Block(0.4, 0.06, 0.3, Slate, 0.1, 0, -0.35, yaw: 30),

        ["rotten_shed"] = m => m
            .Put(hut => hut.Block(1.5, 1.25, 1.1, Weathered).Block(0.56, 0.95, 0.1, Dark, -0.2, 0, 0.53, round: 0).Beam(-0.62, 0.15, 0.56, 0.3, 1, 0.56, Oak, 0.14, 0.08)
                .Block(0.12, 1.35, 1.16, Oak, 0.72).Block(0.12, 1.3, 1.16, Oak, -0.72), roll: 7)
            .Put(roof => roof.RottenRoof(1.75, 1.4), -0.08, 1.42, 0.04, pitch: 14, roll: 5).Bead(0.95, 0.12, 0.35, 0.24, Moss),
        ["rotten_shed_hurt"] = m => m
            .Block(1.5, 0.5, 1, Weathered, 0, 0, 0, roll: 5).Block(0.14, 1, 0.14, Oak, -0.7, 0, 0.4, roll: 14).Block(0.6, 0.1, 1.4, Terracotta, 0.2, 0.5, 0.1, yaw: 30, roll: 16)
            .Block(0.5, 0.1, 1.2, Brick, -0.3, 0.6, 0.2, yaw: -20, pitch: 12),

        ["great_boulder"] = m => m
            .Crag(-0.1, -0.05, 1.55, 2.8, Stone).Crag(1.1, 0.25, 1, 1.6, Weathered).Crag(-1.15, 0.1, 0.92, 1.75, Stone).Crag(-0.35, 1, 0.72, 1, Slate)
            .Overgrowth(-0.2, 2.72, -0.1, 1.5, 1.3).Creeper(-1.2, 0.9, 0.95, 0.7, 1.3)
            .Put(Wedge, 0.3, 1.75, 1.05, pitch: 55).Put(Wedge, 0.55, 1.3, 1.2, pitch: 70, yaw: 20),
        ["great_boulder_hurt"] = m => m
            .Crag(-0.9, 0, 1.05, 2.1, Stone).Crag(-1.2, 0.7, 0.6, 0.9, Slate).Crag(1, 0.1, 0.95, 1.5, Weathered).Put(Breakables.Recipes["rock_hurt"], 0.1, 0, 1.1),

        ["wrecked_coach"] = m => m
            .Put(coach => coach.Block(1.35, 0.95, 2, Plum, y: 0.45, round: 0.14).Block(1.4, 0.1, 2.04, Honey, y: 0.85, round: 0.03)
                .Block(1.45, 0.14, 1.35, Cream, 0, 1.4, -0.4, round: 0.06).Block(1.1, 0.14, 0.6, Weathered, 0.3, 1.3, 0.75, yaw: 14, pitch: 24, round: 0.05).Block(1.1, 0.06, 0.5, Dark, 0, 1.36, 0.62, round: 0)
                .Pair(0.68, side => side.Block(0.06, 0.36, 0.55, Dark, 0, 0.98, 0.45, round: 0).Block(0.06, 0.36, 0.55, Dark, 0, 0.98, -0.45, round: 0))
                .Put(Parts.Wheel, -0.8, 0, 0.7, scale: 0.8).Put(Parts.Wheel, -0.8, 0, -0.7, scale: 0.8), roll: -17)
            .Put(Parts.Wheel, 1.1, 0.06, 0.5, roll: 84, scale: 0.8).Beam(0.3, 0.5, 1, 0.7, 0.06, 1.9, Walnut, 0.1).Bead(-0.3, 1.62, -0.6, 0.24, Moss).Bead(0.1, 1.5, -0.9, 0.18, Moss),
        ["wrecked_coach_hurt"] = m => m
            .Block(1.3, 0.5, 1.9, Plum, y: 0.1, roll: 6, round: 0.1).Block(1.4, 0.12, 1.2, Cream, 0.2, 0.55, -0.2, yaw: 25, roll: 12)
            .Put(Parts.Wheel, 1, 0.06, 0.5, roll: 84, scale: 0.8).Put(Parts.Wheel, -0.9, 0.06, 0.8, roll: 84, scale: 0.8),

        ["driftwood"] = m => m
            .Tube(-0.9, 0.14, 0, 0.3, 0.24, 0.1, 0.15, 0.13, Weathered).Tube(0.3, 0.24, 0.1, 0.9, 0.5, -0.1, 0.13, 0.06, Weathered)
            .Tube(0, 0.22, 0, 0.3, 0.6, 0.35, 0.09, 0.05, Weathered).Tube(-0.5, 0.15, 0, -0.7, 0.5, -0.3, 0.09, 0.05, Weathered).Melt(0.13, 0.04),
        ["driftwood_hurt"] = m => m.Tube(-0.6, 0.1, 0, 0, 0.12, 0.1, 0.14, 0.1, Weathered).Melt(0.12).Tube(0.3, 0.08, 0.3, 0.7, 0.1, -0.1, 0.1, 0.06, Weathered).Melt(0.1),

        ["storm_tree"] = m => m
            .Tube(-1.3, 0.34, 0, 0.7, 0.42, 0, 0.26, 0.17, Bark).Tube(0.2, 0.4, 0, 0.7, 1.1, 0.2, 0.12, 0.07, Bark).Tube(-1.25, 0.35, 0, -1.6, 0.9, 0.3, 0.13, 0.05, Bark)
            .Tube(-1.25, 0.35, 0, -1.65, 0.6, -0.4, 0.13, 0.05, Bark).Tube(-1.25, 0.3, 0, -1.7, 0.1, 0.2, 0.12, 0.05, Bark).Melt(0.18, 0.05)
            .Ball(0.9, 0.55, 0.1, 0.6, Leaf, 40).Ball(0.75, 1.05, 0.2, 0.42, Leaf, 40).Ball(1.3, 0.4, -0.2, 0.42, Leaf, 40).Fluff(0.32, 0.08, 56, 0.42, 0.3),
        ["storm_tree_hurt"] = m => m
            .Tube(-1, 0.3, 0, 0, 0.32, 0, 0.24, 0.19, Bark).Tube(-1, 0.3, 0, -1.4, 0.7, 0.2, 0.12, 0.05, Bark).Melt(0.18, 0.05)
            .Ball(0.6, 0.25, 0.1, 0.34, Leaf, 40).Fluff(0.22, 0.05, 26, 0.38, 0.28),
    };

    /// <summary>1.2 m along +z, with a flange.</summary>
    private static void Pipe(MeshBuilder m) => m.Put(pipe => pipe.Turn(Rust, 9, 0.02, (0.07, 0), (0.14, 0), (0.14, 1.2), (0.07, 1.2)).Turn(Brick, 9, 0.02, (0.14, 0.1), (0.2, 0.1), (0.2, 0.22), (0.14, 0.22)),
        0, 0, -0.6, pitch: 90);

    /// <summary>Somebody has tried before.</summary>
    private static void Wedge(MeshBuilder m) => m.Block(0.09, 0.4, 0.09, Iron, round: 0).Block(0.17, 0.06, 0.17, Steel, y: 0.4, round: 0.02);

    private static void Gear(MeshBuilder m) => m.Turn(Steel, 12, 0.03, (0.13, 0), (0.36, 0), (0.36, 0.12), (0.13, 0.12), (0.13, 0))
        .Around(8, 0.37, tooth => tooth.Block(0.14, 0.12, 0.14, Steel, round: 0));

    private static void Spike(MeshBuilder m) => m.Block(0.045, 1.15, 0.045, Iron, round: 0).Put(tip => tip.Plate(Iron, 0.04, 0.01, (0, 0.24), (0.075, 0.07), (0, 0), (-0.075, 0.07)), y: 1.12);

    private static void Railing(MeshBuilder m)
    {
        for (var i = -2; i <= 3; i++) m.Put(Spike, i * 0.167);
        for (var i = -2; i <= 3; i++) m.Put(ring => ring.Turn(Rust, 8, 0, (0.05, 0), (0.08, 0), (0.08, 0.03), (0.05, 0.03), (0.05, 0)), i * 0.167 - 0.083, 0.9, pitch: 90);
        m.Block(1.1, 0.05, 0.06, Iron, 0, 0.77, round: 0).Block(1.1, 0.16, 0.24, Stone);
        m.Block(1.1, 0.08, 0.08, Iron, 0, 0.25, round: 0).Block(1.1, 0.08, 0.08, Iron, 0, 1, round: 0);
    }
}
