namespace GameCore.Gameplay.Tasks;

/// <summary>The panel that shows the running mission. Its animations can be waited for.</summary>
public interface ITaskUI
{
    event Action? OnShowTaskClicked;

    void Initialize();

    void SetupPreview(TaskConfig taskData, int taskNumber, bool isShowResources, bool isShowMagnifier);

    Wait Show();

    Wait Hide();

    /// <summary>Celebrates.</summary>
    Wait Complete();

    Wait SetProgress(int currentProgress, int maxProgress);

    void UpdateResourcesProgress(List<TaskResource>? resources);

    /// <summary>Without an animation.</summary>
    void SetupProgress(int currentProgress, int maxProgress);
}
