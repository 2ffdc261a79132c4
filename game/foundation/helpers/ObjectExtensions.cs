/// <summary>Small things that are done to objects everywhere.</summary>
internal static class ObjectExtensions
{
    public static void SetActive(this Component component) => component.Object.Active = true;

    public static void SetInactive(this Component component) => component.Object.Active = false;

    /// <summary>Hangs the object below another one, at its place and turned as it is.</summary>
    public static void SetToParent(this SceneObject one, SceneObject parent)
    {
        one.SetParent(parent);
        one.LocalPosition = default;
        one.LocalRotation = Quaternion.Identity;
    }

    public static void SetToParentAndReset(this SceneObject one, SceneObject parent)
    {
        one.SetToParent(parent);
        one.LocalScale = Vector3.One;
    }

    public static void SetToParentAndOffSet(this SceneObject one, SceneObject parent, SpawnOffsets offsets)
    {
        one.SetParent(parent);
        one.LocalPosition = offsets.PositionOffset;
        one.LocalRotation = offsets.RotationOffset;
        one.LocalScale = offsets.ScaleOffset;
    }

    /// <summary>Everything below, each object before its own children.</summary>
    public static IEnumerable<SceneObject> GetChildrenRecursive(this SceneObject root, bool includeSelf = false)
    {
        if (includeSelf) yield return root;
        foreach (var child in root.Children)
            foreach (var one in child.GetChildrenRecursive(includeSelf: true)) yield return one;
    }

    public static void DestroyAllChild(this SceneObject one)
    {
        foreach (var child in one.Children) child.Destroy();
    }

    /// <summary>Seconds until the last particle of an effect has gone, and some more to be sure.</summary>
    public static float GetParticleLifetime(this ParticleLook look, float delay = 2) => look.Duration + look.Lifetime.Y + delay;

    /// <summary>Runs several routines at once, and ends with the last of them.</summary>
    public static IEnumerator<Wait> WaitAll(this Component host, params IEnumerator<Wait>[] routines)
    {
        foreach (var routine in Array.ConvertAll(routines, host.Run))
            if (routine.IsRunning) yield return Wait.UntilEnd(routine);
    }
}
