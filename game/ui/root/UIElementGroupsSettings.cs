/*
 * Holds the groups that UIElementGroupsService searches by name, where the first match counts.
 */
namespace GameCore.UISystem;

public sealed class UIElementGroupsSettings
{
    public UIElementGroup[] Groups { get; init; } = [];
}
