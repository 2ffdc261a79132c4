/// <summary>
/// Identifies a tab when the selection screen reports a change.
/// </summary>
public enum SelectButtonsID { Shop, Arena, Battle, Spells, Runes }
