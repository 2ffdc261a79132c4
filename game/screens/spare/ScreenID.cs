/*
 * Gives the ids under which ScreensService keeps its screens, one screen for each.
 */
namespace NewUI;

public enum ScreenID { WinUI, LoseUI, IngameUI, StartUI, SettingsUI }
