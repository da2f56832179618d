namespace AI;

/// <summary>Begins a trial of quickness.</summary>
[Authored]
public sealed partial class AIQTEEvent : BehaviorTask
{
    public string triggerName = "";
    public string loopName = "";
    public float delayTime;
    public int buffID;
}
