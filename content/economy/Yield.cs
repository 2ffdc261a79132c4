using Content.Interface;
using Content.Talkers;

namespace Content.Economy;

/// <summary>A machine takes all that one has. The rider says what comes of it, or it would look like a loss.</summary>
internal sealed class Yield(ResourceConverter machine, Icon product) : Component
{
    private double _fed;
    private Routine _telling;

    protected override void OnCreated() => machine.OnResourceAdded += Count;

    protected override void OnDestroyed() => machine.OnResourceAdded -= Count;

    private void Count(BigResourceData chunk)
    {
        _fed += (double)chunk.Value;
        if (!_telling.IsRunning) _telling = Run(Tell());
    }

    private IEnumerator<Wait> Tell()
    {
        while (machine.IsTakingIn) yield return Wait.Frame;
        var fed = _fed;
        _fed = 0;
        if (fed <= 1 || World.Find<OwnWords>() is not { } voice) yield break;
        var lacking = MissionNeeds.Of(World.Find<TaskLoader>()?.CurrentTask, CurrencyType.Plank);
        var reason = lacking > 0 && fed > lacking ? " Enough for the next prices, too." : "";
        voice.Run(voice.SayInTime(() => $"That makes {fed:0}{product.Inline}!{reason}"));
    }
}
