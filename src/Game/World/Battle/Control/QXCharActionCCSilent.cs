namespace Game;

/// <summary>The character cannot use skills, but do everything else.</summary>
public partial class QXCharActionCCSilent : CrowdControlAction
{
    public override int StateID => SilentState;

    protected override eActiveBuffType Cause => eActiveBuffType.Silent;

    /// <summary>Also ends the skill that is about to begin.</summary>
    public void Execute()
    {
        if (!IsDriven) return;
        Battle!.EndSkill(Battle.verifyingSkill!, _cancel: true).LeaveRunning();
        Battle.PauseMind();
        Process();
    }

    public void Silent(bool isOn)
    {
        if (isOn) Process();
        else ExitProcess();
    }

    public override void Update(float deltaTime) => ExitWithCause();
}
