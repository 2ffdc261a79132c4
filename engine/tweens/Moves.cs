using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The movements of objects in the world. On the canvas the interface has words of its own.</summary>
public static partial class Moves
{
    private static readonly Part Position = new(static one => one.Position, static (one, value) => one.Position = value);
    private static readonly Part LocalPosition = new(static one => one.LocalPosition, static (one, value) => one.LocalPosition = value);
    private static readonly Part OwnPosition = new(static one => one.OwnPosition, static (one, value) => one.OwnPosition = value);
    private static readonly Part Scale = new(static one => one.LocalScale, static (one, value) => one.LocalScale = value);
    private static readonly Part Degrees = new(static one => Angles.Of(one.LocalRotation), static (one, value) => one.LocalRotation = Angles.Turn(value));

    /// <summary>Three numbers of an object's place that a tween can change.</summary>
    private sealed record Part(Func<SceneObject, Vector3> Read, Action<SceneObject, Vector3> Write);

    extension(SceneObject one)
    {
        public Tween MoveTo(Vector3 position, float seconds) => Change(one, Position, position, seconds);

        public Tween MoveLocalTo(Vector3 position, float seconds) => Change(one, LocalPosition, position, seconds);

        /// <summary>To an <see cref="SceneObject.OwnPosition"/>, for what may move in the world or on a canvas.</summary>
        public Tween MoveOwnTo(Vector3 position, float seconds) => Change(one, OwnPosition, position, seconds);

        public Tween ScaleTo(Vector3 scale, float seconds) => Change(one, Scale, scale, seconds);

        public Tween ScaleTo(float scale, float seconds) => one.ScaleTo(new Vector3(scale), seconds);

        /// <summary>The shortest way to a rotation in the world.</summary>
        public Tween TurnTo(Quaternion rotation, float seconds) =>
            Turn(one, rotation, seconds, static run => run.Moved.Rotation.AsVector4(), static (run, share) => run.Moved.Rotation = Mix(run, share));

        /// <summary>The shortest way to a rotation below its parent.</summary>
        public Tween TurnLocalTo(Quaternion rotation, float seconds) =>
            Turn(one, rotation, seconds, static run => run.Moved.LocalRotation.AsVector4(), static (run, share) => run.Moved.LocalRotation = Mix(run, share));

        /// <summary>By so many degrees, full turns too, about its own axes or those of its parent.</summary>
        public Tween TurnBy(Vector3 degrees, float seconds, bool aboutOwnAxes = true)
        {
            Action<TweenRun, float> play = aboutOwnAxes
                ? static (run, share) => run.Moved.LocalRotation = Quaternion.Normalize(run.Start.AsQuaternion() * Turned(run, share))
                : static (run, share) => run.Moved.LocalRotation = Quaternion.Normalize(Turned(run, share) * run.Start.AsQuaternion());
            var run = one.World.Tweens.Begin(one, static run => run.Moved.LocalRotation.AsVector4(), play, seconds);
            run.End = new(degrees, 0);
            return new(run);
        }

        /// <summary>Without end, by so many degrees a second, about its own axes or those of the world.</summary>
        public Tween TurnOn(Vector3 speed, bool aboutOwnAxes = true)
        {
            const float Still = 1e-5f;
            var each = Vector3.Abs(speed);
            var most = MathF.Max(each.X, MathF.Max(each.Y, each.Z));
            if (most < Still) return default;
            var round = Vector3.Normalize(speed) * Angles.PerTurn;
            var seconds = Angles.PerTurn / most;
            var turn = aboutOwnAxes ? one.TurnBy(round, seconds) : new Turning(round, RotateMode.AboutWorldAxes).Play(one, seconds);
            return turn.With(Ease.Linear).Loop(Tween.Endless);
        }

        /// <summary>Along an arc, or several of the same height.</summary>
        public Tween JumpTo(Vector3 position, float height, float seconds, int jumps = 1) => Jump(one, Position, position, height, seconds, jumps);

        public Tween JumpLocalTo(Vector3 position, float height, float seconds, int jumps = 1) => Jump(one, LocalPosition, position, height, seconds, jumps);

        /// <summary>From where it stands through the points, straight or in one smooth line, at an even speed.</summary>
        public Tween Follow(ReadOnlySpan<Vector3> points, float seconds, bool isSmooth = true) => Travel(one, Position, points, seconds, isSmooth);

        /// <summary>Through points as seen from its parent, which may move meanwhile.</summary>
        public Tween FollowLocal(ReadOnlySpan<Vector3> points, float seconds, bool isSmooth = true) => Travel(one, LocalPosition, points, seconds, isSmooth);

        public void StopTweens() => one.World.Tweens.StopAll(one);
    }

    private static TweenRun Begin(SceneObject one, Part part, Vector3 end, float seconds, Action<TweenRun, float> play, TweenKind kind = TweenKind.Plain)
    {
        var run = one.World.Tweens.Begin(one, static run => new(Read(run), 0), play, seconds, kind);
        run.Read = part.Read;
        run.Write = part.Write;
        run.End = new(end, 0);
        return run;
    }

    private static Vector3 Read(TweenRun run) => ((Func<SceneObject, Vector3>)run.Read!)(run.Moved);

    private static void Write(TweenRun run, Vector3 value) => ((Action<SceneObject, Vector3>)run.Write!)(run.Moved, value);

    private static Tween Change(SceneObject one, Part part, Vector3 end, float seconds) =>
        new(Begin(one, part, end, seconds, static (run, share) => Write(run, run.Value(share).AsVector3())));

    private static Tween Jump(SceneObject one, Part part, Vector3 end, float height, float seconds, int jumps)
    {
        var run = Begin(one, part, end, seconds, static (run, share) =>
        {
            var height = run.Extra.X;
            var jumps = run.Extra.Y;
            var arc = share * jumps % 1;
            Write(run, run.Value(share).AsVector3() + Vector3.UnitY * (4 * height * arc * (1 - arc)));
        });
        run.Extra.X = height;
        run.Extra.Y = Math.Max(jumps, 1);
        run.Ease = Ease.Linear;
        return new(run);
    }

    private static Tween Travel(SceneObject one, Part part, ReadOnlySpan<Vector3> points, float seconds, bool isSmooth)
    {
        var run = Begin(one, part, default, seconds, static (run, share) => Write(run, Paths.At(CollectionsMarshal.AsSpan(run.Path), share)), TweenKind.Path);
        run.Fetch = isSmooth ? static run => LayPath(run, isSmooth: true) : static run => LayPath(run, isSmooth: false);
        run.Points.Clear();
        run.Points.Add(default); // where it stands when it starts
        run.Points.AddRange(points);
        return new(run);
    }

    /// <summary>Gives its start.</summary>
    private static Vector4 LayPath(TweenRun run, bool isSmooth)
    {
        run.Points[0] = Read(run);
        CollectionsMarshal.SetCount(run.Path, Paths.EvenCount(run.Points.Count));
        Paths.Even(CollectionsMarshal.AsSpan(run.Points), isSmooth, CollectionsMarshal.AsSpan(run.Path));
        return new(run.Points[0], 0);
    }

    private static Tween Turn(SceneObject one, Quaternion rotation, float seconds, Func<TweenRun, Vector4> fetch, Action<TweenRun, float> play)
    {
        var run = one.World.Tweens.Begin(one, fetch, play, seconds);
        run.End = rotation.AsVector4();
        return new(run);
    }

    private static Quaternion Mix(TweenRun run, float share) => Quaternion.Slerp(run.Start.AsQuaternion(), run.End.AsQuaternion(), share);

    private static Quaternion Turned(TweenRun run, float share) => Angles.Turn(run.End.AsVector3() * share);
}
