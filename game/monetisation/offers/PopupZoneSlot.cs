namespace GameCore.Gameplay.Advertisement;

/// <summary>The regions of an offer popup.</summary>
public enum PopupZoneSlot { Main = 0, DownArea = 1, Header = 2, Text = 3, Discount = 4, DownAreaHeader = 5 }
