using Content.Scenes;

namespace Content.Economy;

/// <summary>Signs that have sunk into the ground. Whoever clears away what has grown over their place finds them upright again.</summary>
internal sealed class SunkenSigns(SceneInMaking scene)
{
    private const float Seconds = 0.9f;

    private static readonly (string Sign, string Mission)[] All =
    [
        ("name_sign", "breakItems_road"),
        ("sign_heart", "breakItems_keep_out_breeding"),
        ("sign_drop", "breakItems_washing_machine_1"),
    ];

    public void Give(PieceRoles roles)
    {
        foreach (var (sign, mission) in All)
        {
            roles.Give([sign], (thing, one) =>
            {
                if (scene.Breakables.Child(mission) is { } group) group.Add(new CleanObjectMonoCommand { Objects = [one.Add(Sunken(thing, one))] });
            });
        }
    }

    private static CleanableObject Sunken(Thing thing, SceneObject one) => new()
    {
        UniqueID = $"{thing.Piece}_upright",
        Settings =
        [
            new(one)
            {
                RotationSetting = new()
                {
                    IsOverrideOriginalRotation = true,
                    StartRotation = new(-14, thing.Yaw, 11),
                    EndRotation = new(0, thing.Yaw, 0),
                    Duration = Seconds,
                    Ease = Ease.OutBack,
                },
            },
        ],
    };
}
