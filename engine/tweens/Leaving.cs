namespace Engine;

/// <summary>How things leave the world before somebody's eyes.</summary>
public static class Leaving
{
    private const float Seconds = 0.4f;

    extension(SceneObject one)
    {
        /// <summary>Fades with all that is seen below it, and is switched off then. It stops nobody any more. What is not seen goes at once.</summary>
        /// <param name="seconds">How long it takes.</param>
        /// <param name="part">What alone is seen to fade, if not all of it.</param>
        public void FadeAway(float seconds = Seconds, View? part = null)
        {
            var seen = part == null ? one.All<View>().Where(static view => view.IsWorking) : [part];
            (View View, float Opacity)[] views = [.. seen.Select(static view => (view, view.Opacity))];
            if (views.Length == 0)
            {
                one.Active = false;
                return;
            }
            Obstacle[] solids = [.. one.All<Obstacle>().Where(static solid => solid.Enabled)];
            foreach (var solid in solids) solid.Enabled = false;
            foreach (var (view, _) in views) view.IsLeaving = true;
            one.World.Tweens.Number(one, static _ => 1, (_, left) => Show(left), 0, seconds).TiedTo(one).OnComplete(() => one.Active = false).OnStop(() =>
            {
                if (!one.IsAlive()) return;
                Show(1); // whoever brings it back finds it whole
                foreach (var (view, _) in views) view.IsLeaving = false;
                foreach (var solid in solids) solid.Enabled = true;
            });

            void Show(float left)
            {
                foreach (var (view, opacity) in views) view.Opacity = opacity * left;
            }
        }
    }
}
