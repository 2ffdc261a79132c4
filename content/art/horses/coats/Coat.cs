using static Content.Art.Horses.Paint;

namespace Content.Art.Horses;

/// <summary>The colours of one coat, given as 0xRRGGBB, and how much of each special touch it has.</summary>
public sealed class Coat(uint back, uint side, uint belly, uint legs, uint nose, uint mane, uint tips, uint hoof, uint eye)
{
    public readonly Vector3 Back = Rgb(back), Side = Rgb(side), Belly = Rgb(belly), Legs = Rgb(legs), Nose = Rgb(nose);
    public readonly Vector3 Mane = Rgb(mane), Tips = Rgb(tips), Hoof = Rgb(hoof), Eye = Rgb(eye);

    /// <summary>Pale rings; a dark line along the back with bars on the legs; white hairs mixed in; stars in a nebula.</summary>
    public float Dapples, Dun, Roan, Galaxy;
}
