namespace Game;

/// <summary>The character is frozen: its body stops in the middle of its motion, on every client.</summary>
public partial class QXCharActionCCFreeze : CrowdControlAction
{
    public override int StateID => FreezingState;

    protected override eActiveBuffType Cause => eActiveBuffType.Freezing;

    public void Execute()
    {
        if (IsDriven) Battle!.BreakOff();
        else Battle!.CallOff();
        Process();
    }

    public override void Update(float deltaTime) => ExitWithCause();
}
