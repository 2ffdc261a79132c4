using Content.Art;
using Content.Sounds;

namespace Content.Templates;

/// <summary>What steps leave behind and how they sound, for each ground that the plans know.</summary>
internal static class FootstepSet
{
    private const int MostOfGuests = 2; // a yard full of them would drown everything else

    private static readonly Vector3 RightFoot = new(0.11f, 0.02f, 0);
    private static readonly (string Surface, string Dust, string Sound)[] Grounds =
    [
        ("Grass", "grass", "grass"), ("Earth", "earth", "sand"), ("Sand", "sand", "sand"),
        ("Wood", "earth", "wood"), ("Stone", "sand", "stone"), ("Water", "water", "water"),
    ];

    /// <summary>Dust on every ground, and footprints where it is soft.</summary>
    public static Footstep[] OfRider(SceneObject rider, Kit kit, GameSounds sounds)
    {
        var prints = kit.Effects["footprints"].Build(rider);
        prints.LocalPosition = RightFoot;
        return
        [
            .. Grounds.Select(ground => new Footstep(
                ground.Surface,
                ground.Surface is "Earth" or "Sand" ? prints.Get<ParticleEmitter>() : null,
                kit.Effects[$"steps_{ground.Dust}"].Build(rider).Get<ParticleEmitter>(),
                sounds.World($"step-{ground.Sound}") with { ShortestGap = 0 })), // nobody else's step takes the turn of his
        ];
    }

    /// <summary>Only heard, and only from near by.</summary>
    public static Footstep[] OfGuest(GameSounds sounds) =>
        [.. Grounds.Select(ground => new Footstep(ground.Surface, Sound: sounds.Soft($"step-{ground.Sound}"), MostSounds: MostOfGuests))];
}
