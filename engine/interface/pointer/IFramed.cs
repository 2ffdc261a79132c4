namespace Engine;

/// <summary>Belongs to the controls on its object.</summary>
public interface IFramed
{
    /// <summary>It is what the screen shows, or asks for: the frame of the keys begins here.</summary>
    bool IsStart => false;

    /// <summary>The frame has come to one of them.</summary>
    void FrameCame() { }
}
