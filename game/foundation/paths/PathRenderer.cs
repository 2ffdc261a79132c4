/*
 * Draws the guide line from a single routine. Both kinds of request become the same Draw steps,
 * and Begin puts them in place of whatever ran before, so the line follows one request at a time.
 * In each frame Draw asks its getters, has the PathFinder work out the points and hands them to
 * the line.
 */
namespace GameModules.Services.PathRendererService;

internal sealed class PathRenderer(GroundLine line, PathRendererSettings settings) : IPathRenderer
{
    private readonly PathFinder _finder = new(line.World.Space, settings);
    private Routine _routine;

    public bool IsPathRendering => line.Enabled;

    private World World => line.World;

    public void Initialize() => line.Enabled = false;

    public void RenderPath(SceneObject? startPoint, SceneObject? endPoint)
    {
        if (!startPoint.IsAlive() || !endPoint.IsAlive())
        {
            StopRender();
            return;
        }
        Begin(Draw(() => startPoint, () => endPoint, static () => true));
    }

    public void RenderPathDynamic(Func<SceneObject?> startPointGetter, Func<SceneObject?> endPointGetter, Func<bool> condition) =>
        Begin(Draw(startPointGetter, endPointGetter, condition));

    public void StopRender()
    {
        _routine.Stop();
        if (!line.IsAlive()) return;
        line.Show([]);
        line.Enabled = false;
    }

    public void Dispose() => StopRender();

    private void Begin(IEnumerator<Wait> steps)
    {
        line.Enabled = true;
        // Without this a new goal within 0.1 m of the former one would count as the same, and the
        // old way would be kept.
        _finder.Forget();
        World.Routines.Replace(ref _routine, steps);
    }

    private IEnumerator<Wait> Draw(Func<SceneObject?> getStart, Func<SceneObject?> getEnd, Func<bool> condition)
    {
        while (true)
        {
            if (!condition())
            {
                line.Show([]);
                yield return Wait.Until(condition);
            }
            if (getStart() is not { } start || getEnd() is not { } end || !start.IsAlive() || !end.IsAlive()) break;
            line.Show(_finder.Find(start.Position, end.Position, end.Find<RunUp>()));
            yield return Wait.Frame;
            // A frame has passed since the check above, so either object may be gone by now.
            if (settings.StopDistance > 0 && start.IsAlive() && end.IsAlive() && Vector3.Distance(start.Position, end.Position) < settings.StopDistance) break;
        }
        line.Show([]);
    }
}
