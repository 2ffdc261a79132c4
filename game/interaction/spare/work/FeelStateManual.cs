namespace GameModules.InteractableSystem;

/// <summary>Is told when work begins and ends.</summary>
internal abstract class FeelStateManual(FeelLook look) : FeelStateCore(look)
{
    public void StartWork()
    {
        SwitchToWork(resetTransform: false);
        PlayVfx();
    }

    public void StopWork() => SwitchToIdle(resetTransform: false);
}
