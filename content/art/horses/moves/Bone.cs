/*
 * Names the joints that clips turn through a pose's indexer.
 */
namespace Content.Art.Horses;

public enum Bone : byte
{
    Root, Hips, Spine, Chest, Neck1, Neck2, Head, Jaw, EarL, EarR, LidL, LidR, Forelock, Mane1, Mane2, Tail1, Tail2, Tail3,
    /// <summary>
    /// Legs follow the order of Pose.Hoof, 0 to 3.
    /// </summary>
    UpperLegFL, LowerLegFL, HoofFL, UpperLegFR, LowerLegFR, HoofFR, UpperLegBL, LowerLegBL, HoofBL, UpperLegBR, LowerLegBR, HoofBR,
    SocketSaddle, SocketBack, SocketNeck, SocketForehead, SocketTail,
}
