namespace GameModules.GameResources.UI;

/// <summary>
/// Lets icons fly in a curve from anywhere to a place on a canvas. Each call sends one icon, and tells when it has arrived
/// and is back in its pool.
/// </summary>
public sealed class UIParticleAnimator : Component
{
    private IPoolService _poolService = null!;

    /// <summary>An object with an <see cref="IStandaloneUIParticle"/>.</summary>
    public required Template ParticleTemplate { get; init; }

    /// <summary>Icons fly below it, and to its middle unless a call says otherwise.</summary>
    public required SceneObject Holder { get; init; }

    public CurrencyAnimationConfig Config { get; init; } = new();

    private Spares<Flight> Flights => field ??= new(() => new(this));

    [Inject]
    private void Construct(IPoolService poolService) => _poolService = poolService;

    /// <summary>From a place in the world.</summary>
    public void Play(Vector3 worldPosition, Sprite? icon, Action? onComplete) =>
        PlayUI(ToWindow(worldPosition), Vector2.Zero, icon, onComplete);

    /// <summary>From one place in the world to another.</summary>
    public void Play(Vector3 worldPosition, Vector3 targetWorldPosition, Sprite? icon, Action? onComplete) =>
        PlayUI(ToWindow(worldPosition), Holder.Rectangle.FromWindow(ToWindow(targetWorldPosition)), icon, onComplete);

    /// <summary>From a pixel of the window to a place seen from the holder.</summary>
    public void PlayUI(Vector2 screenPosition, Vector2 target, Sprite? icon, Action? onComplete) =>
        PlayLocal(Holder.Rectangle.FromWindow(screenPosition), target, icon, onComplete);

    /// <summary>From one thing on a canvas to another.</summary>
    public void PlayUI(Rectangle from, Rectangle to, Sprite? icon, Action? onComplete) =>
        PlayUI(from.OnWindow.Middle, Holder.Rectangle.FromWindow(to.OnWindow.Middle), icon, onComplete);

    /// <summary>Both places as seen from the holder, y up.</summary>
    public void PlayLocal(Vector2 start, Vector2 target, Sprite? icon, Action? onComplete)
    {
        var particle = _poolService.Spawn<IStandaloneUIParticle>(ParticleTemplate, Holder);
        var one = particle.Object;
        particle.SetRenderer(icon);
        one.LocalPosition = new(start, 0);
        particle.Play();
        var middle = (start + target) / 2 + Vector2.UnitY * Config.MotionOffset.GetRandom(World.LookChance);
        var way = Vector2.Distance(start, middle) + Vector2.Distance(middle, target);
        var seconds = Math.Clamp(way * Config.DurationPerMotion, Config.MotionDurationRange.X, Config.MotionDurationRange.Y);
        var flight = Flights.Take();
        flight.Icon = one;
        flight.OnComplete = onComplete;
        World.Tweens.Sequence()
            .Append(one.FollowLocal([new(middle, 0), new(target, 0)], seconds).With(Config.MotionCurve))
            .Append(one.ScaleTo(Config.ScaleValue, Config.ScaleDuration).With(Config.ScaleCurve))
            .Tween.After(Config.FlickMotionDelay).TiedTo(one).OnComplete(flight, static flight => flight.Land());
    }

    private Vector2 ToWindow(Vector3 worldPosition) => World.Views.Camera?.ToScreen(worldPosition).AsVector2() ?? World.Input.Size / 2;

    private sealed class Flight(UIParticleAnimator animator)
    {
        public SceneObject? Icon { get; set; }
        public Action? OnComplete { get; set; }

        public void Land()
        {
            var onComplete = OnComplete;
            animator._poolService.Despawn(Icon!);
            Icon = null;
            OnComplete = null;
            animator.Flights.GiveBack(this);
            onComplete?.Invoke();
        }
    }
}
