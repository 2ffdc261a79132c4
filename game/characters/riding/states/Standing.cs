namespace GameCore.Gameplay.AI.States;

/// <summary>Why a horse stands there. It decides who may get on, and when.</summary>
internal enum Standing
{
    /// <summary>It came by itself: whoever stops beside it and has nothing else to do gets on.</summary>
    Idle,

    /// <summary>It was called: its rider gets on even from the middle of his work.</summary>
    Called,

    /// <summary>Its rider has just got off, or it has made room for him: he has to step back first.</summary>
    Left,
}
