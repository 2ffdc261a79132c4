/*
 * Sorts components by the step interfaces they implement and calls them as World.Step goes along:
 * RunFixed once per fixed step due, then RunFrame, RunLate and RunSight. Each run first starts the
 * components that wait, then walks its StepList from Begin to Finish. An exception is reported on
 * its component and the walk goes on.
 */
namespace Engine;

/// <summary>Who has work in which step. Whoever asks for none costs nothing.</summary>
internal sealed class Steps(World world)
{
    private readonly List<Component> _toStart = [];
    private readonly StepList<IFrameStep> _frame = new();
    private readonly StepList<IFixedStep> _fixed = new();
    private readonly StepList<ILateStep> _late = new(), _sight = new();

    public void AwaitStart(Component component) => _toStart.Add(component);

    public void Add(Component component)
    {
        if (component is IFrameStep frame) _frame.Add(frame);
        if (component is IFixedStep step) _fixed.Add(step);
        if (component is ILateStep late) ListOf(late).Add(late);
    }

    public void Remove(Component component)
    {
        if (component is IFrameStep frame) _frame.Remove(frame);
        if (component is IFixedStep step) _fixed.Remove(step);
        if (component is ILateStep late) ListOf(late).Remove(late);
    }

    public void RunFixed()
    {
        StartNew();
        // The count is taken once: of 3 members, one removed meanwhile leaves a null to skip, and
        // a newcomer waits for the next walk.
        for (var i = _fixed.Begin(); i > 0; i--)
        {
            if (_fixed.Next() is not { } one) continue;
            try { one.FixedStep(Clock.FixedDelta); }
            catch (Exception error) { ((Component)one).Report(error); }
        }
        _fixed.Finish();
    }

    public void RunFrame()
    {
        StartNew();
        for (var i = _frame.Begin(); i > 0; i--)
        {
            if (_frame.Next() is not { } one) continue;
            try { one.FrameStep(world.Clock.Delta); }
            catch (Exception error) { ((Component)one).Report(error); }
        }
        _frame.Finish();
    }

    public void RunLate() => RunLate(_late);

    public void RunSight() => RunLate(_sight);

    /// <summary>
    /// Add and Remove both choose here, so a component leaves the list it joined.
    /// </summary>
    private StepList<ILateStep> ListOf(ILateStep one) => one is ISightStep ? _sight : _late;

    private void RunLate(StepList<ILateStep> steps)
    {
        StartNew();
        for (var i = steps.Begin(); i > 0; i--)
        {
            if (steps.Next() is not { } one) continue;
            try { one.LateStep(world.Clock.Delta); }
            catch (Exception error) { ((Component)one).Report(error); }
        }
        steps.Finish();
    }

    private void StartNew()
    {
        // Counted by index, since a foreach would throw when a start adds to the list; newcomers
        // start in this same pass.
        for (var i = 0; i < _toStart.Count; i++) _toStart[i].Start(); // a start may bring in others
        _toStart.Clear();
    }
}
