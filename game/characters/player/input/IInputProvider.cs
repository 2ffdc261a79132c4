namespace GameCore.Gameplay;

/// <summary>Where the player wants to go.</summary>
internal interface IInputProvider
{
    void Enable();

    /// <summary>Every axis reads 0 until it is enabled again.</summary>
    void Disable();

    /// <summary>"Horizontal" or "Vertical", from -1 to 1.</summary>
    float GetAxis(string name);

    /// <summary>Both of them.</summary>
    Vector2 Stick => new(GetAxis("Horizontal"), GetAxis("Vertical"));
}
