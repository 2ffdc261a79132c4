/*
 * Gives the settings screen a type of its own, with no members added.
 */
namespace Kestrum.UI.SettingsUI;

public interface ISettingsUiService : IUIRootElement;
