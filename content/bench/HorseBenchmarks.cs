/*
 * Measures animated horses in a world and the change of a horse's coat. The first benchmark lets
 * Trotters move and read their bones in each frame; the second builds a style service over small
 * test textures and switches one style between 15 coats.
 */
using Content.Art.Horses;

namespace Content.Bench;

/// <summary>Horses that go past a camera, and horses that change their looks.</summary>
internal static class HorseBenchmarks
{
    public static readonly Benchmark[] All =
    [
        Benchmark.OfWorld("40 horses in view", 0.4, world =>
        {
            // Speeds go from 1 to 6. The animator joins after the trotter, which is why the
            // trotter looks for it in OnStarted.
            for (var i = 0; i < 40; i++)
                world.Lasting.AddChild("Horse").Add(new Trotter { Speed = 1 + i % 6 }).Object.Add(new Animator(new HorseSkeleton(), HorseMoves.Layer));
        }),
        new("a new look", 2, () =>
        {
            var log = new Log();
            HorseTextureAsset[] coats = [.. Enumerable.Range(0, 15).Select(i => new HorseTextureAsset { AssetID = $"{i}", Texture = new(1, 1) })];
            var service = new HorseStyleGeneratorService(new()
            {
                TexturePoolContainer = new(new(null), new(null, coats), new(null)),
                MeshPoolContainer = new(new(log, null)),
                HorseAccessoriesPool = new(null),
                VFXsPool = new(null),
            });
            // Horse and texture are matched by AssetID, so these strings must be the same as those
            // in the pool.
            HorseSaveData[] horses = [.. coats.Select(coat => new HorseSaveData { Material = { Texture_01UniqueID = coat.AssetID } })];
            var style = service.GenerateStyleFrom(horses[0]);
            var next = 0;
            // Neighbouring rounds ask for different coats. The first asks for coat 0, which the
            // style already has; after the fifteenth it begins again.
            return () => service.ChangeVisualStyle(style, horses[next++ % horses.Length]);
        }) { Makes = "a look" },
    ];

    /// <summary>Runs ahead and is looked at in every frame.</summary>
    private sealed class Trotter : Component, IFrameStep, ILateStep
    {
        private Animator _animator = null!;

        public required float Speed { get; init; }

        protected override void OnStarted() => _animator = Object.Get<Animator>();

        public void FrameStep(float seconds) => Object.LocalPosition += Vector3.UnitZ * (Speed * seconds);

        /// <summary>
        /// Reading the bones takes the place of a renderer that needs the pose; the value itself is
        /// not used.
        /// </summary>
        public void LateStep(float seconds) => _ = _animator.Bones;
    }
}
