namespace Content.Horses;

/// <summary>A horse that is only looked at. It may turn to show itself from all sides.</summary>
public sealed class ShownHorse(HorseStyleData look, float degreesASecond = 0) : Component, IFrameStep
{
    private IHorseStyleGeneratorService _looks = null!;

    void IFrameStep.FrameStep(float seconds) => Object.Yaw += degreesASecond * seconds;

    protected override void OnCreated()
    {
        var horse = Object.Get<HorseVisualController>();
        horse.SetVisualStyle(_looks.GenerateStyleFrom(look));
        Object.Add(new HorseGaze { Animator = horse.Root });
    }

    [Inject]
    private void Construct(IHorseStyleGeneratorService looks) => _looks = looks;
}
