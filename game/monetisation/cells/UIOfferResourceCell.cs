namespace GameCore;

/// <summary>A cell in an offer window. It only shows.</summary>
public sealed class UIOfferResourceCell : UIBaseResourceCell;
