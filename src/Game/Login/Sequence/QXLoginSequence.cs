namespace Game;

/// <summary>
/// The steps from the program's start to the sign-in, one after another. The order is that of the list; a step may name another one to
/// go on with.
/// </summary>
public sealed class QXLoginSequence
{
    private readonly List<LoginTask> taskList = new((int)LoginSequence.Max);
    private int taskIndex = -1;

    public LoginTask? currentTask { get; private set; }

    /// <summary>The player has reached the sign-in; from now on messages may use all tables.</summary>
    public bool IsTasksCompleted { get; set; }

    /// <summary>Builds the list and starts it.</summary>
    public void Initialize() => Initialize(
    [
        new LoginTask_CheckCountryIP(),
        new LoginTask_Splash(),
        new LoginTask_ReadLoginMessageTable(),
        new LoginTask_CheckClientVersion(),
        new LoginTask_Terms(),
        new LoginTask_Permission(),
        new LoginTask_CheckAssetBundleInfo(),
        new LoginTask_CheckDownloadSize(),
        new LoginTask_DownloadAssetBundle(),
        new LoginTask_ReadTables(),
        new LoginTask_LoginScene(),
        new LoginTask_ShowAuthUI(),
    ]);

    internal void Initialize(IEnumerable<LoginTask> tasks)
    {
        IsTasksCompleted = false;
        taskList.Clear();
        taskList.AddRange(tasks);
        taskList.Add(new LoginTaskAction(LoginSequence.SequenceCompleted, () => IsTasksCompleted = true));
        SetSequence(0);
    }

    /// <summary>Looks at the present step once a frame. A failed one ends the sequence; its own message has told the player.</summary>
    public void Update(float deltaTime)
    {
        switch (currentTask?.status)
        {
            case LoginTaskStatus.Retry: currentTask.Run(); break;
            case LoginTaskStatus.Failed: currentTask = null; break;
            case LoginTaskStatus.Succeeded when currentTask.nextSequence == LoginSequence.None: NextSequence(); break;
            case LoginTaskStatus.Succeeded: SetSequence(currentTask.nextSequence); break;
        }
    }

    public void NextSequence() => SetSequence(taskIndex + 1);

    /// <summary>Goes on with a step of this kind; without one the sequence ends.</summary>
    public void SetSequence(LoginSequence newSequence) => SetSequence(taskList.FindIndex(task => task.sequence == newSequence));

    public void SetSequence(int newTaskIndex)
    {
        currentTask = newTaskIndex >= 0 && newTaskIndex < taskList.Count ? taskList[newTaskIndex] : null;
        taskIndex = currentTask is null ? -1 : newTaskIndex;
        currentTask?.Run();
    }
}
