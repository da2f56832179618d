using System.Collections;
using MultiGame;

namespace Game;

/// <summary>Starts operations when the own character enters, leaves or stays in a part of the scene.</summary>
public partial class ColliderTrigger : TriggerBase, ITriggerListener
{
    public TriggerType Type;

    /// <summary>How long somebody has to stay.</summary>
    public float StayTimer;
    public int _networkSceneID;

    /// <summary>Runs while somebody is staying and the time is not over.</summary>
    public Routine? stayCoroutine { get; private set; }

    public void Init(int networkSceneID) => _networkSceneID = networkSceneID;

    public void OnTriggerEnter(Collider other)
    {
        if (!OwnPlayer.Is(other) || Type == TriggerType.OperateOut) return;
        if (Type == TriggerType.OperateStay) stayCoroutine = StartRoutine(Stay());
        doOperate(this, OwnPlayer.Current);
    }

    public void OnTriggerExit(Collider other)
    {
        if (!OwnPlayer.Is(other) || Type == TriggerType.OperateIn) return;
        if (Type == TriggerType.OperateStay)
        {
            if (stayCoroutine is null) return;
            StopRoutine(stayCoroutine);
            stayCoroutine = null;
        }
        doOperate(this, OwnPlayer.Current);
    }

    private IEnumerator Stay()
    {
        yield return Wait.Seconds(StayTimer);
        stayCoroutine = null;
        doOperate(this, OwnPlayer.Current);
    }
}
