namespace GameModules.InteractableSystem;

/// <summary>
/// A zone in front of a place. It admits figures by their kind and says when one of them begins and ends; a figure that
/// overlaps it twice counts once.
/// </summary>
public sealed class InteractableArea : Component, IInteractable
{
    private const int UsualCrowd = 4;
    private const float Step = 0.4f; // metres
    private const float Rising = 0.7f, Notice = 1; // seconds: whoever it touches while it comes up stands in its way, and sees it a little later

    private readonly Dictionary<IInteractionEntity, Visit> _inside = new(UsualCrowd);
    private readonly HashSet<IInteractionEntity> _touching = new(UsualCrowd);
    private readonly List<IInteractionEntity> _leaving = new(UsualCrowd);
    private Vector3? _startScale;
    private Tween _scaleTween, _graphicsTween;
    private bool _isInteractionEnabled = true;
    private double? _shownAt;

    public string UniqueID { get; init; } = "";
    public InteractionType InteractionType { get; init; }
    public InteractionEntityType InteractionEntityType { get; init; }

    /// <summary>The pad on the ground, which answers whoever steps on it.</summary>
    public SceneObject? Graphics { get; set; }

    public bool IsDisableGraphics { get; set; }
    public float ShowScaleDuration { get; init; } = 0.25f;
    public Easing ShowScaleEase { get; init; } = Ease.OutBack;
    public float HideScaleDuration { get; init; } = 0.2f;
    public Easing HideScaleEase { get; init; } = Ease.InBack;
    public ScalePreset EnterScalePreset { get; init; } = new(new Vector3(1.1f), 0.15f);
    public ScalePreset StayScalePreset { get; init; } = new(new Vector3(1.05f), 0.5f, Ease.InOutSine);
    public ScalePreset ExitScalePreset { get; init; } = new(Vector3.One, 0.15f);

    /// <summary>
    /// How far from its middle its paint ends, in metres. The area is wider, and who steps off the paint and comes back is answered
    /// anew, as if he had left it. Without a number he has to leave it.
    /// </summary>
    public float? Paint { get; init; }

    /// <summary>For how many seconds a figure has to stand before it begins; for nobody any longer than it takes to stop, if it is not told.</summary>
    public Func<IInteractionEntity, float>? Hesitation { get; set; }

    /// <summary>Tells whether somebody who touches it from beyond a fence means it, too: he has ridden in there, or leans over.</summary>
    public Predicate<Interactor>? IsMeantBy { get; set; }

    /// <summary>Since when the rider could have seen that it is there, though it may have closed meanwhile.</summary>
    public double SeenSince { get; private set; }

    public event Action<IInteractionEntity>? OnAreaEnter;

    /// <summary>Also comes when a figure in an area of the "while it stands" kind takes a step, so it does not mean "is outside".</summary>
    public event Action<IInteractionEntity>? OnAreaExit;

    /// <summary>Somebody has come in, or is outside again; whether he stands or walks does not matter here.</summary>
    public event Action<IInteractionEntity>? OnTouched, OnLeft;

    public event Action? OnAreaHide;

    public bool IsInteractionEnabled
    {
        get => IsWorking && _isInteractionEnabled;
        set
        {
            if (_isInteractionEnabled == value) return;
            _isInteractionEnabled = value;
            if (value) ReinitializeInteractableArea();
            else StopAllInteractions();
        }
    }

    public bool IsEntityInside => _inside.Count > 0;

    public int EntitiesInsideCount => _inside.Count;

    public List<IInteractionEntity> EntitiesInside => [.. _inside.Keys];

    private Reach Reach => field ??= new(Object);

    private Spares<Visit> SpareVisits => field ??= new(() => new(this), atFirst: 2 * UsualCrowd);

    /// <summary>Whether somebody of that kind is inside.</summary>
    public bool Holds(InteractionEntityType kind)
    {
        foreach (var (entity, _) in _inside)
            if (entity.Interactor.EntityType == kind) return true;
        return false;
    }

    /// <summary>Whether he only touches it from where it is not meant for him.</summary>
    public bool IsOutOfReach(IInteractionEntity entity) => entity.Interactor.EntityType == InteractionEntityType.Player
        && !Reach.Includes(entity) && IsMeantBy?.Invoke(entity.Interactor) != true;

    /// <summary>The first one inside who fits.</summary>
    public IInteractionEntity? FindInside(Predicate<IInteractionEntity> fits)
    {
        foreach (var (entity, _) in _inside)
            if (fits(entity)) return entity;
        return null;
    }

    /// <summary>Any one inside who fits, by chance.</summary>
    public IInteractionEntity? PickInside(Predicate<IInteractionEntity> fits)
    {
        var count = 0;
        foreach (var (entity, _) in _inside)
            if (fits(entity)) count++;
        var before = count > 0 ? World.Chance.Next(count) : 0;
        foreach (var (entity, _) in _inside)
            if (fits(entity) && before-- == 0) return entity;
        return null;
    }

    public void Interact(IInteractionEntity entity)
    {
        if (!IsInteractionEnabled || !InteractionEntityType.Admits(entity)) return;
        if (_touching.Add(entity)) Touch(entity);
        if (_inside.TryGetValue(entity, out var visit))
        {
            visit.Overlaps++;
            return;
        }
        visit = _inside[entity] = SpareVisits.Take();
        visit.Entity = entity;
        visit.Overlaps = 1;
        if (InteractionType == InteractionType.InteractWhenTriggered) Begin(entity);
        else if (entity is IMovableObject) World.Routines.Replace(ref visit.Routine, visit.Steps, Object);
        AnimateEnter();
    }

    public void StopInteract(IInteractionEntity entity)
    {
        if (!_inside.TryGetValue(entity, out var visit) || --visit.Overlaps > 0) return;
        BreakInteraction(entity, visit);
        if (_touching.Remove(entity)) OnLeft?.Invoke(entity);
    }

    public void StopAllInteractions()
    {
        var first = _leaving.Count; // one who is told may stop them all again
        foreach (var (entity, _) in _inside) _leaving.Add(entity);
        for (var i = _leaving.Count - 1; i >= first; i--) StopInteract(_leaving[i]);
        _leaving.RemoveRange(first, _leaving.Count - first);
    }

    /// <summary>Begins anew with everyone inside.</summary>
    public void ForceUpdate()
    {
        foreach (var entity in EntitiesInside)
        {
            StopInteract(entity);
            Interact(entity);
        }
    }

    /// <summary>Lets whoever stands here already be reported again.</summary>
    public void ReinitializeInteractableArea()
    {
        if (!Object.Active) return;
        Object.Active = false;
        Object.Active = true;
    }

    public void Show()
    {
        _scaleTween.Stop();
        var scale = _startScale ??= Object.LocalScale;
        Object.LocalScale = Vector3.Zero;
        Object.Active = true;
        _scaleTween = Object.ScaleTo(scale, ShowScaleDuration).With(ShowScaleEase).OnComplete(this, static area => area.IsInteractionEnabled = true);
    }

    public void ShowImmediately()
    {
        _scaleTween.Stop();
        Object.LocalScale = _startScale ??= Object.LocalScale;
        IsInteractionEnabled = true;
        Object.Active = true;
    }

    public void Hide()
    {
        _scaleTween.Stop();
        _startScale ??= Object.LocalScale;
        _scaleTween = Object.ScaleTo(Vector3.Zero, HideScaleDuration).With(HideScaleEase).OnComplete(this, static area => area.HideImmediately());
    }

    public void HideImmediately()
    {
        _scaleTween.Stop();
        IsInteractionEnabled = false;
        Object.Active = false;
    }

    public void HideGraphicsImmediately()
    {
        IsDisableGraphics = true;
        DisableGraphics();
    }

    public void DisableGraphics() => Graphics?.Active = !IsDisableGraphics;

    protected override void OnCreated() => _startScale ??= Object.LocalScale;

    protected override void OnEnabled()
    {
        if (_shownAt == null) SeenSince = (_shownAt = World.Clock.Time).Value;
    }

    protected override void OnDisabled() => OnAreaHide?.Invoke();

    /// <summary>Waits until the figure stands, and in an area for standing figures also until it moves again.</summary>
    private IEnumerable<Wait> Attend(Visit visit)
    {
        var entity = visit.Entity;
        var mover = (IMovableObject)visit.Entity;
        var turn = visit.Turn;
        for (double? since = null; ;)
        {
            if (mover.IsMoving || IsOutOfReach(entity)) since = null;
            else if (World.Clock.Time - (since ??= World.Clock.Time) >= (Hesitation?.Invoke(entity) ?? 0)) break;
            yield return Wait.Frame;
            if (visit.Turn != turn) yield break;
        }
        Begin(entity);
        if (InteractionType != InteractionType.InteractWhileStay && Paint == null) yield break;
        visit.Farthest = 0;
        do
        {
            yield return Wait.Frame;
            if (visit.Turn != turn) yield break;
        }
        while (InteractionType == InteractionType.InteractWhileStay ? !mover.IsMoving : !HasReturned(visit) || mover.IsMoving); // seen also as he goes
        BreakInteraction(entity, visit);
        Interact(entity);
    }

    private void Touch(IInteractionEntity entity)
    {
        if (entity.Interactor.EntityType == InteractionEntityType.Player && World.Clock.Time < _shownAt + Rising) SeenSince = World.Clock.Time + Notice;
        OnTouched?.Invoke(entity);
    }

    private bool HasReturned(Visit visit)
    {
        var distance = Vector3.Distance(visit.Entity.Interactor.Ground, Object.Position);
        visit.Farthest = MathF.Max(visit.Farthest, distance);
        return visit.Farthest > Paint && distance < visit.Farthest - Step;
    }

    private void Begin(IInteractionEntity entity)
    {
        AnimateStay();
        OnAreaEnter?.Invoke(entity);
    }

    private void BreakInteraction(IInteractionEntity entity, Visit visit)
    {
        visit.Turn++;
        SpareVisits.GiveBack(visit);
        _inside.Remove(entity);
        AnimateExit();
        OnAreaExit?.Invoke(entity);
    }

    private void AnimateEnter() => Animate(EnterScalePreset);

    private void AnimateStay() =>
        _graphicsTween = Animate(StayScalePreset).After(EnterScalePreset.Duration).Loop(Tween.Endless, LoopType.Yoyo);

    private void AnimateExit() => Animate(ExitScalePreset);

    private Tween Animate(ScalePreset preset)
    {
        if (IsDisableGraphics || Graphics == null) return default;
        _graphicsTween.Finish();
        return _graphicsTween = preset.Play(Graphics);
    }

    private sealed class Visit(InteractableArea area) : KeptRun<Visit>(area.Attend)
    {
        public IInteractionEntity Entity = null!;
        public Routine Routine;
        public int Overlaps;

        /// <summary>From the middle, since he was answered.</summary>
        public float Farthest;

        /// <summary>Grows when it is over, and waits to serve for another.</summary>
        public int Turn;
    }
}
