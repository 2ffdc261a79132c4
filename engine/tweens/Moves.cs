using System.Numerics;
using System.Runtime.InteropServices;

namespace Engine;

/// <summary>The movements of objects in the world. On the canvas the interface has words of its own.</summary>
public static class Moves
{
    extension(SceneObject one)
    {
        public Tween MoveTo(Vector3 position, float seconds) =>
            one.World.Tweens.To(one, static one => new(one.Position, 0), static (one, value) => one.Position = value.AsVector3(), new(position, 0), seconds);

        public Tween MoveLocalTo(Vector3 position, float seconds) =>
            one.World.Tweens.To(
                one,
                static one => new(one.LocalPosition, 0),
                static (one, value) => one.LocalPosition = value.AsVector3(),
                new(position, 0),
                seconds);

        /// <summary>To an <see cref="SceneObject.OwnPosition"/>, for what may move in the world or on a canvas.</summary>
        public Tween MoveOwnTo(Vector3 position, float seconds) =>
            one.World.Tweens.To(
                one,
                static one => new(one.OwnPosition, 0),
                static (one, value) => one.OwnPosition = value.AsVector3(),
                new(position, 0),
                seconds);

        public Tween ScaleTo(Vector3 scale, float seconds) =>
            one.World.Tweens.To(one, static one => new(one.LocalScale, 0), static (one, value) => one.LocalScale = value.AsVector3(), new(scale, 0), seconds);

        public Tween ScaleTo(float scale, float seconds) => one.ScaleTo(new Vector3(scale), seconds);

        /// <summary>The shortest way to a rotation in the world.</summary>
        public Tween TurnTo(Quaternion rotation, float seconds) => Turn(one, rotation, seconds, static one => one.Rotation, static (run, share) =>
            ((SceneObject)run.Target!).Rotation = Mix(run, share));

        /// <summary>The shortest way to a rotation below its parent.</summary>
        public Tween TurnLocalTo(Quaternion rotation, float seconds) => Turn(one, rotation, seconds, static one => one.LocalRotation, static (run, share) =>
            ((SceneObject)run.Target!).LocalRotation = Mix(run, share));

        /// <summary>By so many degrees, full turns too, about its own axes or those of its parent.</summary>
        public Tween TurnBy(Vector3 degrees, float seconds, bool aboutOwnAxes = true)
        {
            var run = one.World.Tweens.Begin(one, static run => AsVector(((SceneObject)run.Target!).LocalRotation), static (run, share) =>
            {
                var (start, turn) = (AsRotation(run.Start), Angles.Turn(run.End.AsVector3() * share));
                ((SceneObject)run.Target!).LocalRotation = Quaternion.Normalize(run.Extra.X > 0 ? start * turn : turn * start);
            }, seconds);
            (run.End, run.Extra.X) = (new(degrees, 0), aboutOwnAxes ? 1 : 0);
            return new(run);
        }

        /// <summary>Along an arc, or several of the same height.</summary>
        public Tween JumpTo(Vector3 position, float height, float seconds, int jumps = 1) => one.Jump(position, height, seconds, jumps, isLocal: false);

        public Tween JumpLocalTo(Vector3 position, float height, float seconds, int jumps = 1) => one.Jump(position, height, seconds, jumps, isLocal: true);

        /// <summary>From where it stands through the points, straight or in one smooth line, at an even speed.</summary>
        public Tween Follow(ReadOnlySpan<Vector3> points, float seconds, bool isSmooth = true) =>
            Follow(one, points, seconds, isSmooth, static one => one.Position, static (one, place) => one.Position = place);

        /// <summary>The same with points as seen from its parent, which may move meanwhile.</summary>
        public Tween FollowLocal(ReadOnlySpan<Vector3> points, float seconds, bool isSmooth = true) =>
            Follow(one, points, seconds, isSmooth, static one => one.LocalPosition, static (one, place) => one.LocalPosition = place);

        /// <summary>Gives way to a blow and swings back to where it was.</summary>
        public Tween PunchPosition(Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
            one.Punch(strength, seconds, vibrato, elasticity, static one => one.OwnPosition, static (one, value) => one.OwnPosition = value);

        public Tween PunchScale(Vector3 strength, float seconds, int vibrato = 10, float elasticity = 1) =>
            one.Punch(strength, seconds, vibrato, elasticity, static one => one.LocalScale, static (one, value) => one.LocalScale = value);

        public Tween PunchTurn(Vector3 degrees, float seconds, int vibrato = 10, float elasticity = 1) =>
            one.Punch(
                degrees,
                seconds,
                vibrato,
                elasticity,
                static one => Angles.Of(one.LocalRotation),
                static (one, value) => one.LocalRotation = Angles.Turn(value));

        /// <summary>Trembles about where it is. Randomness, up to 180 degrees, bends each stroke away from the last one's line.</summary>
        public Tween ShakePosition(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
            one.Shake(strength, seconds, vibrato, randomness, fades, static one => one.OwnPosition, static (one, value) => one.OwnPosition = value);

        public Tween ShakeScale(Vector3 strength, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
            one.Shake(strength, seconds, vibrato, randomness, fades, static one => one.LocalScale, static (one, value) => one.LocalScale = value);

        public Tween ShakeTurn(Vector3 degrees, float seconds, int vibrato = 10, float randomness = 90, bool fades = true) =>
            one.Shake(
                degrees,
                seconds,
                vibrato,
                randomness,
                fades,
                static one => Angles.Of(one.LocalRotation),
                static (one, value) => one.LocalRotation = Angles.Turn(value));

        public void StopTweens() => one.World.Tweens.StopAll(one);

        private Tween Jump(Vector3 position, float height, float seconds, int jumps, bool isLocal)
        {
            var run = one.World.Tweens.Begin(one,
                static run => new(run.Extra.Z > 0 ? ((SceneObject)run.Target!).LocalPosition : ((SceneObject)run.Target!).Position, 0),
                static (run, share) =>
                {
                    var arc = share * run.Extra.Y % 1;
                    var point = run.Value(share).AsVector3() + Vector3.UnitY * (4 * run.Extra.X * arc * (1 - arc));
                    if (run.Extra.Z > 0) ((SceneObject)run.Target!).LocalPosition = point;
                    else ((SceneObject)run.Target!).Position = point;
                }, seconds);
            (run.End, run.Extra, run.Ease) = (new(position, 0), new(height, Math.Max(jumps, 1), isLocal ? 1 : 0, 0), Ease.Linear);
            return new(run);
        }

        private Tween Punch(
            Vector3 strength,
            float seconds,
            int vibrato,
            float elasticity,
            Func<SceneObject, Vector3> read,
            Action<SceneObject, Vector3> write) =>
            one.Tremble(strength, seconds, new(vibrato, elasticity, 0, 0), read, write, static (run, share) =>
                Displace(run, run.End.AsVector3() * Trembling.Punch(share, (float)run.Length, run.Extra.X, run.Extra.Y)));

        private Tween Shake(
            Vector3 strength,
            float seconds,
            int vibrato,
            float randomness,
            bool fades,
            Func<SceneObject, Vector3> read,
            Action<SceneObject, Vector3> write)
        {
            var manner = new Vector4(vibrato, randomness, fades ? 1 : 0, one.World.LookChance.NextSingle() * 1000);
            return one.Tremble(strength, seconds, manner, read, write, static (run, share) =>
                Displace(run, Trembling.Shake(run.End.AsVector3(), share, (float)run.Length, run.Extra)));
        }

        private Tween Tremble(
            Vector3 strength,
            float seconds,
            Vector4 extra,
            Func<SceneObject, Vector3> read,
            Action<SceneObject, Vector3> write,
            Action<TweenRun, float> play)
        {
            var run = one.World.Tweens.Begin(one, static run => new(((Func<SceneObject, Vector3>)run.Read!)((SceneObject)run.Target!), 0), play, seconds);
            (run.Read, run.Write, run.End, run.Extra, run.Ease) = (read, write, new(strength, 0), extra, Ease.Linear);
            return new(run);
        }
    }

    private static void Displace(TweenRun run, Vector3 by) => ((Action<SceneObject, Vector3>)run.Write!)((SceneObject)run.Target!, run.Start.AsVector3() + by);

    private static Tween Follow(
        SceneObject one, ReadOnlySpan<Vector3> points, float seconds, bool isSmooth, Func<SceneObject, Vector3> read, Action<SceneObject, Vector3> write)
    {
        var run = one.World.Tweens.Begin(one, static run =>
        {
            var start = ((Func<SceneObject, Vector3>)run.Read!)((SceneObject)run.Target!);
            run.Points[0] = start;
            CollectionsMarshal.SetCount(run.Path, Paths.EvenCount(run.Points.Count));
            Paths.Even(CollectionsMarshal.AsSpan(run.Points), run.Extra.X > 0, CollectionsMarshal.AsSpan(run.Path));
            return new(start, 0);
        }, static (run, share) => ((Action<SceneObject, Vector3>)run.Write!)((SceneObject)run.Target!, PlaceOnPath(run, share)), seconds, TweenKind.Path);
        (run.Read, run.Write, run.Extra.X) = (read, write, isSmooth ? 1 : 0);
        run.Points.Clear();
        run.Points.Add(default); // where it stands when it starts
        run.Points.AddRange(points);
        return new(run);
    }

    private static Vector3 PlaceOnPath(TweenRun run, float share) => Paths.At(CollectionsMarshal.AsSpan(run.Path), share);

    private static Tween Turn(SceneObject one, Quaternion rotation, float seconds, Func<SceneObject, Quaternion> read, Action<TweenRun, float> play)
    {
        var run = one.World.Tweens.Begin(one, static run => AsVector(((Func<SceneObject, Quaternion>)run.Read!)((SceneObject)run.Target!)), play, seconds);
        (run.Read, run.End) = (read, AsVector(rotation));
        return new(run);
    }

    private static Quaternion Mix(TweenRun run, float share) => Quaternion.Slerp(AsRotation(run.Start), AsRotation(run.End), share);

    private static Vector4 AsVector(Quaternion rotation) => new(rotation.X, rotation.Y, rotation.Z, rotation.W);

    private static Quaternion AsRotation(Vector4 value) => new(value.X, value.Y, value.Z, value.W);
}
