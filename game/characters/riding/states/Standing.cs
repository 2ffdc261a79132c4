namespace GameCore.Gameplay.AI.States;

/// <summary>Why a horse stands there. It decides who may get on, and when.</summary>
internal enum Standing
{
    /// <summary>It came by itself: whoever stops beside it and has nothing else to do gets on.</summary>
    Idle,

    /// <summary>It was called, and its rider has gone on meanwhile. Coming to it he gets on, whatever his axe could reach there.</summary>
    Called,

    /// <summary>It was called by somebody who is still there, and has come to his side: he gets on, even from the middle of his work.</summary>
    Awaited,

    /// <summary>Its rider has just got off, or it has made room for him: he has to step back first.</summary>
    Left,
}
