namespace Content.Horses;

/// <summary>A horse that is only looked at. It looks back.</summary>
/// <param name="look">Its own.</param>
/// <param name="worn">What it has been given.</param>
public sealed class ShownHorse(HorseStyleData look, params Finery[] worn) : Component
{
    private IHorseStyleGeneratorService _looks = null!;

    protected override void OnCreated()
    {
        var horse = Object.Get<HorseVisualController>();
        horse.SetVisualStyle(_looks.GenerateStyleFrom(look));
        horse.Wear(worn);
        Object.Add(new HorseGaze { Animator = horse.Root });
    }

    [Inject]
    private void Construct(IHorseStyleGeneratorService looks) => _looks = looks;
}
