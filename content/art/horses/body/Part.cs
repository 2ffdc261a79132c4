namespace Content.Art.Horses;

/// <summary>What a place is made of. The horse's own parts have fields on the texture sheet, those of its gear on the palette.</summary>
public enum Part : byte { Fur, Muzzle, Hoof, Eye, Lid, Hair, Leather, Seat, Cloth, Trim, Metal }
