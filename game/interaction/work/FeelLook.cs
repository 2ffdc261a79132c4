namespace GameModules.InteractableSystem;

/// <summary>What a machine's movements are while it rests and while it works.</summary>
public abstract class FeelLook
{
    public abstract void StartIdle(FeelStateCore machine);

    public abstract void StartWork(FeelStateCore machine);

    public abstract void Stop();
}
