namespace Content.Places;

/// <summary>A tool that is only seen in somebody's right hand.</summary>
internal static class HandTool
{
    private const string Hand = "RightHand";

    extension(SceneObject tool)
    {
        public bool IsHeldBy(Animator worker) => tool.Parent == worker.Bone(Hand);

        public void HandTo(Animator worker)
        {
            tool.SetParent(worker.Bone(Hand), keepPlace: false);
            tool.Active = true;
        }

        public void PutAway(SceneObject home)
        {
            tool.SetParent(home, keepPlace: false);
            tool.Active = false;
        }
    }
}
