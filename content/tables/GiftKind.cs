namespace Content.Tables;

public enum GiftKind
{
    /// <summary>A horse with a name joins the stable.</summary>
    Horse,

    /// <summary>A button of the HUD appears.</summary>
    Button,

    /// <summary>The doors to a scene open.</summary>
    Door,

    /// <summary>Somebody comes to the ranch from then on.</summary>
    Visitor,

    /// <summary>The window of this kind comes up by itself from then on.</summary>
    Offer,

    /// <summary>A short film plays, once.</summary>
    Film,
}
