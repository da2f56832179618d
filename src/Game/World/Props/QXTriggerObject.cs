/*
 * Turns an announced volume into a collider and reports to the channel when the own player's body
 * crosses it. OnCreate stores the announcement, whose triggerType later decides whether entering
 * or leaving counts. Either callback ends in RequestColliderTrigger, which starts ReportCrossing
 * without waiting for it.
 */
using MultiGame;

namespace Game;

/// <summary>A volume of the channel: whoever crosses its border sets off what the level's design has planned.</summary>
public partial class QXTriggerObject : QXObject, ITriggerListener
{
    private Collider? _collider;
    private NetTriggerObject _triggerObjectInfo = null!;

    public override bool OnCreate(IObjectInfo info)
    {
        if (!base.OnCreate(info) || info is not NetworkObjInfo { _networkInfo: NetTriggerObject announced }) return false;
        _triggerObjectInfo = announced;
        _collider = MakeCollider(announced);
        if (_collider)
        {
            _collider.Enabled = announced.colliderEnabled;
            _collider.IsTrigger = announced.ColliderIsTrigger;
        }
        SetPositionAndRotation(announced.position, Rotation.FromEuler(0, announced.radY * Rotation.Degrees));
        Owner.SetActive(announced.enabled);
        Loaded = true;
        return true;
    }

    /// <summary>
    /// Does nothing when the volume ended up without a collider.
    /// </summary>
    public void SetEnableCollider(bool isEnable)
    {
        if (_collider) _collider.Enabled = isEnable;
    }

    public void OnTriggerEnter(Collider other)
    {
        // Only OperateIn reacts here and only OperateOut in OnTriggerExit, so one visit is
        // reported once at most. Bodies other than the own player's are ignored.
        if (_triggerObjectInfo.triggerType == TriggerType.OperateIn && OwnPlayer.IsBody(other)) RequestColliderTrigger();
    }

    public void OnTriggerExit(Collider other)
    {
        if (_triggerObjectInfo.triggerType == TriggerType.OperateOut && OwnPlayer.IsBody(other)) RequestColliderTrigger();
    }

    /// <summary>Tells the channel that the own character has crossed the border.</summary>
    public void RequestColliderTrigger() => ReportCrossing().LeaveRunning();

    private async Task ReportCrossing()
    {
        // A null result carries no code, so nothing is checked then.
        if (await OwnPlayer.Act(this, eObjectActionType.ColliderTrigger) is { } code) NetworkException.PacketErrCheck(code);
    }

    /// <summary>
    /// A box is scaled here, so a size of 2 under a scale of 3 becomes 6; a sphere takes its radius
    /// as announced. Any other type adds nothing and uses a collider already on the object, which
    /// may be missing, hence the callers' tests.
    /// </summary>
    private Collider? MakeCollider(NetTriggerObject announced)
    {
        switch (announced.colliderType)
        {
            case eColliderType.Box:
                var box = Owner.AddComponent<BoxCollider>();
                box.Size = announced.clientColliderSize * announced.localScale;
                return box;
            case eColliderType.Sphere:
                var sphere = Owner.AddComponent<SphereCollider>();
                sphere.Radius = announced.clientColliderRadius;
                return sphere;
            default: return GetComponent<Collider>();
        }
    }
}
