/*
 * Moves the loading bar on level events, which it listens to only while enabled. Start and
 * completion set fixed marks, and progress in between is scaled to the stretch between them. Each
 * listener added needs its matching detach.
 */
namespace Game;

public sealed partial class LoadingWidget
{
    [Authored] private float _loadLevelStartProgress = 0.2f;
    [Authored] private float _loadLevelCompleteProgress = 0.9f;

    protected override void OnEnabled()
    {
        Global.EventTriggerManager.AddListener(OnLoadLevelStart, QXEventTriggerType.LoadLevelStart);
        Global.EventTriggerManager.AddListener(OnLoadLevelProgress, QXEventTriggerType.LoadLevelProgress);
        Global.EventTriggerManager.AddListener(OnLoadLevelComplete, QXEventTriggerType.LoadLevelComplete);
    }

    protected override void OnDisabled()
    {
        Global.EventTriggerManager.DetachListener(OnLoadLevelStart, QXEventTriggerType.LoadLevelStart);
        Global.EventTriggerManager.DetachListener(OnLoadLevelProgress, QXEventTriggerType.LoadLevelProgress);
        Global.EventTriggerManager.DetachListener(OnLoadLevelComplete, QXEventTriggerType.LoadLevelComplete);
    }

    private void OnLoadLevelStart(object[] args) => SetProgress(_loadLevelStartProgress);

    /// <summary>
    /// With the default marks, a progress of 0.5 puts the bar at 0.2 + 0.7 * 0.5 = 0.55. The first
    /// argument must be a boxed float; a boxed int or double fails the cast.
    /// </summary>
    private void OnLoadLevelProgress(object[] args) =>
        SetProgress(float.Lerp(_loadLevelStartProgress, _loadLevelCompleteProgress, (float)args[0]));

    private void OnLoadLevelComplete(object[] args) => SetProgress(_loadLevelCompleteProgress);
}
