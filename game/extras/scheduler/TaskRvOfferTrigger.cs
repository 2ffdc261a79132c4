/*
 * Listens for completed tasks and fires the first matching offer entry, at once or after a delay.
 * Two records keep it from repeating: _firedTaskIds holds the tasks whose chance is gone, and
 * FiredByTask in the save data holds the keys of entries that were really fired.
 */
namespace GameCore.Gameplay.Advertisement;

/// <summary>When a mission opens the gate of an offer. Each mission has one chance, for the first offer behind it; no window comes twice so.</summary>
public sealed class TaskRvOfferTrigger : RvOfferTrigger
{
    private readonly HashSet<string> _firedTaskIds = [];
    private readonly List<Tween> _delayed = [];

    public override void Initialize(RvOfferTriggerContext context)
    {
        base.Initialize(context);
        var gates = context.Entries.Select(static entry => entry.TaskGate).OfType<TaskObjective>();
        // Gates whose tasks the service already contains count as used from the start, so
        // completing them later opens nothing.
        _firedTaskIds.UnionWith(gates.Where(context.TaskService.ContainsTask).Select(static gate => gate.UniqueID));
        context.MessagingClient.Subscribe<CompleteTaskMessage>(OnCompleteTask, SubscriptionType.Permanent);
    }

    public override void Dispose()
    {
        foreach (var delay in _delayed) delay.Stop();
        Context.MessagingClient.Unsubscribe<CompleteTaskMessage>(OnCompleteTask);
        base.Dispose();
    }

    private void OnCompleteTask(CompleteTaskMessage message)
    {
        var entry = Context.Entries.FirstOrDefault(entry => entry.TaskGate?.UniqueID == message.TaskID && !Context.SaveData.FiredByTask.Contains(entry.Key));
        // Add uses up the chance before the checks below: an offer that is unavailable now is not
        // tried again for this task, though its key stays out of FiredByTask.
        if (entry == null || !_firedTaskIds.Add(message.TaskID)) return;
        if (!entry.ShowImmediatelyOnTaskFire || !Context.Checker.IsAvailable(entry)) return;
        if (entry.TaskFireDelay > 0) _delayed.Add(Context.World.Tweens.Call(entry.TaskFireDelay, () => Fire(entry)));
        else Fire(entry);
    }

    private void Fire(RvOfferPopupEntry entry)
    {
        Context.SaveData.FiredByTask.Add(entry.Key);
        Context.Fire(entry);
    }
}
