namespace MultiGame.GuardianRun;

/// <summary>The phases of a guardian race.</summary>
public enum eGuardianRunChannelState
{
    SELECTING_RUNNERS = 0,
    ENCOURAGEMENT = 1,
    RUNNING = 2,
    RUNNING_FINISHED = 3,
}
