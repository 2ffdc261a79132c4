namespace Content.Horses;

/// <summary>A horse that is only looked at. It looks back.</summary>
public sealed class ShownHorse(HorseStyleData look) : Component
{
    private IHorseStyleGeneratorService _looks = null!;

    protected override void OnCreated()
    {
        var horse = Object.Get<HorseVisualController>();
        horse.SetVisualStyle(_looks.GenerateStyleFrom(look));
        Object.Add(new HorseGaze { Animator = horse.Root });
    }

    [Inject]
    private void Construct(IHorseStyleGeneratorService looks) => _looks = looks;
}
