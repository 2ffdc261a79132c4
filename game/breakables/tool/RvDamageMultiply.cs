/*
 * Runs one timed boost at a time on top of the tool service. UpdateDamageMultiply adds the bonus
 * and shows the boosted tool, Tick counts the time, and End takes both back. Initialize has to be
 * called once, since without the tick subscription a boost would not end. Each step publishes the
 * state for those who display it.
 */
namespace GameModules.BreakableSystem;

/// <summary>Lends the player a better tool for a while. A new boost takes the place of the old one.</summary>
internal sealed class RvDamageMultiply(IMessagingClient messagingClient, IToolService toolService)
{
    private const int BoostedTool = -1;

    private float _damageMultiplier, _duration, _elapsed;
    private bool _isActive;

    public OtherWeaponInfo CurrentWeaponInfo
    {
        // Hands out a copy whose Activate reflects the running boost, whatever the stored value
        // says.
        get => field with { Activate = _isActive };
        private set;
    } = new();

    public void SetupTool(OtherWeaponInfo weaponInfo) => CurrentWeaponInfo = weaponInfo;

    public void Initialize() => messagingClient.Subscribe<TickData>(Tick, SubscriptionType.Permanent);

    /// <param name="damageMultiplier">0.5 is half as much damage again.</param>
    /// <param name="durationMultiplier">Seconds of game time.</param>
    public void UpdateDamageMultiply(float damageMultiplier, float durationMultiplier)
    {
        // Bonuses are removed by value, so the old one has to go before the field is overwritten.
        if (_isActive) toolService.RemoveDamageMultiplier(_damageMultiplier);
        _damageMultiplier = damageMultiplier;
        _duration = durationMultiplier;
        // A new boost gets its own full duration; time left from the old one is not added.
        _elapsed = 0;
        _isActive = true;
        toolService.AddDamageMultiplier(damageMultiplier);
        toolService.Override(BoostedTool);
        PushState();
    }

    private void Tick(TickData tick)
    {
        if (!_isActive) return;
        _elapsed += tick.Delta;
        PushState();
        if (_elapsed >= _duration) End();
    }

    private void End()
    {
        toolService.RemoveDamageMultiplier(_damageMultiplier);
        // Cleared before PushState, so the last message reports no boost and 0 seconds.
        _isActive = false;
        _elapsed = 0;
        toolService.Revert();
        PushState();
    }

    private void PushState() =>
        messagingClient.Publish(new RvDamageMultiplyState(_damageMultiplier, _isActive ? MathF.Max(_duration - _elapsed, 0) : 0, _isActive));
}
