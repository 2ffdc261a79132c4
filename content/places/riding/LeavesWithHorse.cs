using Content.Horses;

namespace Content.Places;

/// <summary>Where the horse leaves the picture in the middle of a treat, the cloud over it and the like leave with it.</summary>
internal sealed class LeavesWithHorse(HorseTreat treat) : Component, ILateStep
{
    private readonly List<View> _views = [];
    private readonly List<Rainbow> _rainbows = [];
    private LeavesPicture? _horse; // a rainbow stays on for a while after the treat
    private float _opacity = 1;

    void ILateStep.LateStep(float seconds)
    {
        if (treat.InteractingEntity is RidingHorseActor horse) _horse = horse.Object.Get<LeavesPicture>();
        var wanted = _horse != null && _horse.Object.IsAlive() ? _horse.Opacity : 1;
        if (_opacity == wanted) return;
        _opacity = wanted;
        foreach (var view in _views) view.Opacity = wanted;
        foreach (var rainbow in _rainbows) rainbow.Strength = wanted;
    }

    protected override void OnStarted()
    {
        treat.Makeshift.FindAll(_views);
        Object.FindAll(_rainbows);
    }
}
