namespace GameModules.Services.CameraService;

/// <summary>How the follow camera looks at the rider and what is around him.</summary>
/// <param name="Aside">So many metres from where it usually looks.</param>
/// <param name="Distance">So many times as far away.</param>
public readonly record struct Framing(Vector3 Aside, float Distance)
{
    public static readonly Framing Usual = new(default, 1);
}
