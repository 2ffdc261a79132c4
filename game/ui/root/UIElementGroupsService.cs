namespace GameCore.UISystem;

internal sealed class UIElementGroupsService(UIElementGroupsSettings settings)
{
    /// <summary>0 for a group that nobody knows.</summary>
    public int GetGroupPriority(string groupName) => Array.Find(settings.Groups, group => group.Name == groupName)?.Priority ?? 0;
}
