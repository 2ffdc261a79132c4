/*
 * Plays one sound when an item arrives in a holder and another when it leaves, both at the place
 * of this object. It listens only while it is enabled, and a missing sound or audio service means
 * silence.
 */
namespace GameModules.InteractableSystem.Stacking;

/// <summary>Lets one hear what comes into a holder and what goes.</summary>
public sealed class HolderSounds : Component
{
    private IAudioService? _audio;

    public required IItemHolder Holder { get; init; }
    public AudioData? Arrived { get; init; }
    public AudioData? Left { get; init; }

    protected override void OnEnabled()
    {
        // Reserved means arrived; an item that is merely held is not heard yet.
        Holder.OnReserved += PlayArrived;
        Holder.OnUnreserved += PlayLeft;
    }

    protected override void OnDisabled()
    {
        Holder.OnReserved -= PlayArrived;
        Holder.OnUnreserved -= PlayLeft;
    }

    private void PlayArrived(IItemHolder holder, ItemHolderEventArgs args) => Play(Arrived);

    private void PlayLeft(IItemHolder holder, ItemHolderEventArgs args) => Play(Left);

    private void Play(AudioData? sound)
    {
        if (sound != null) _audio?.Play(sound, Object.Position);
    }

    [Inject]
    private void Construct(IAudioService? audio = null) => _audio = audio;
}
