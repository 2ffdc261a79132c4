using Content.Tables;

namespace Content.Places;

/// <summary>What all machines have: they turn the ware that is brought into their product, and give one now and then without any.</summary>
internal static class Machine
{
    private const float SecondsWithoutWare = 20;

    /// <summary>What lies on its benches while it works.</summary>
    private static readonly ResourceGeneratorFeelParameters Rattling =
        new(Position: new(new(0.008f, 0.035f, 0.008f)) { Vibrato = 8 }, Rotation: new(new(1.5f, 0, 1.5f)) { Vibrato = 8 });

    private static readonly float Swallowing = new DespawnableItemBehaviorAnimationPreset().ScaleDuration;

    /// <param name="site">Where it is.</param>
    /// <param name="input">The shelf that it eats from.</param>
    /// <param name="output">The shelf that it fills.</param>
    /// <param name="seconds">For each piece.</param>
    public static ResourceConvertor Build(Site site, ItemHolder input, ItemHolder output, float seconds)
    {
        var spawner = output.Object.Add(new ItemSpawner { ItemPrefab = site.Product.Template, ItemHolder = output });
        var convertor = site.Object.Add(new ResourceConvertor
        {
            InputHolder = input,
            OutputHolder = output,
            ConversionRules = [new(site.Ware.Kind, spawner)],
            ConversionTime = seconds - Swallowing,
        });
        Shelf.Keep(output, site.Product, RecordKeys.Product(site.Id));
        var trickle = output.Object.Add(new AutoItemSpawnRandomTimer { InitialSpawnCount = 1, SpawnDelayRange = new(SecondsWithoutWare) });
        convertor.OnConversionStarted += _ => trickle.StopAutoSpawn(); // it could take the last slot, and the batch would be lost
        convertor.OnConversionCompleted += (_, _) => trickle.StartAutoSpawn();
        convertor.OnConversionFailed += _ => trickle.StartAutoSpawn();
        Rattle(input);
        Rattle(output);
        return convertor;

        void Rattle(ItemHolder shelf) =>
            site.Object.Add(new ConvertorGeneratorFeel(new() { WorkingParameters = Rattling }) { Convertor = convertor, ShakeTarget = shelf.Object });
    }

    /// <summary>A piece of its own, which can move.</summary>
    public static SceneObject Part(Site site, string piece, Vector3 at) => site.Object.AddChild(piece, at).With(site.View(piece));

    public static ParticleEmitter Effect(Site site, ParticleLook look, Vector3 at) => site.Object.AddChild("Effect", at).Add(new ParticleEmitter(look));
}
