namespace Content.Art.People;

/// <summary>The bones that all people share. Left is the person's own left, at -x.</summary>
public static class Bone
{
    public const int Hips = 0, Waist = 1, Chest = 2, Head = 3, Eyes = 4, LeftBrow = 5, RightBrow = 6, Smile = 7, Jaw = 8, Plait = 9, PlaitEnd = 10,
        LeftArm = 11, LeftElbow = 12, LeftHand = 13, RightArm = 14, RightElbow = 15, RightHand = 16,
        LeftLeg = 17, LeftKnee = 18, LeftFoot = 19, RightLeg = 20, RightKnee = 21, RightFoot = 22, Count = 23;

    /// <summary>The names of all bones, in the order of their numbers.</summary>
    public static readonly string[] Names =
    [
        "Hips", "Waist", "Chest", "Head", "Eyes", "LeftBrow", "RightBrow", "Smile", "Jaw", "Plait", "PlaitEnd",
        "LeftArm", "LeftElbow", "LeftHand", "RightArm", "RightElbow", "RightHand", "LeftLeg", "LeftKnee", "LeftFoot", "RightLeg", "RightKnee", "RightFoot",
    ];
}
