/*
 * Builds a placed prop from two sources: the channel's announcement gives position, heading and
 * whether it is active, while the table row under tableIDX gives model, collider, scale, name and
 * tag. OnCreate joins the two and fills the fields on which the other methods rely, so it has to
 * run first. OnPlayAnim then passes a trigger's name to the model's clip player, and Show plays
 * the effect and sound of an answer at the prop's place.
 */
using System.Numerics;
using LevelDesign;
using MultiGame;
using TBL.PropTable;
using TBL.Things;
using UIExtension;

namespace Game;

/// <summary>A thing that the channel, or the level's design, placed in the world.</summary>
public partial class QXProp : QXPawn
{
    protected BoxCollider? _collider;
    protected QXAVObject? _avObject;
    protected ClipPlayer? _anim;

    /// <summary>What the channel said of it.</summary>
    protected NetPropObject _propObjectInfo = null!;

    public override bool OnCreate(IObjectInfo info)
    {
        if (!base.OnCreate(info) || _objectType != eObjectType.PROP || info is not NetworkObjInfo { _networkInfo: NetPropObject announced }) return false;
        if (!Prop.Map_.TryGetValue(tableIDX, out var row)) return false;
        _propObjectInfo = announced;
        // The model has to be added before the clip player is looked up, since that search starts
        // from the model.
        _avObject = PropModel.Add(this, row.Path);
        if (_avObject == null)
        {
            Log.Error($"{row.Path} Prop이 존재 하지 않습니다.");
            return false;
        }
        _anim = _avObject.GetComponentInChildren<ClipPlayer>();
        _collider = GetComponent<BoxCollider>();
        // Fewer than three numbers in the row leave the collider as it is. The centre is lifted by
        // half the height so that the box stands on the prop's origin: a height of 2 gives a
        // centre at 1 and a box from 0 to 2.
        if (_collider && row.Collider.Length > 2)
        {
            _collider.Size = new Vector3(row.Collider[0], row.Collider[1], row.Collider[2]);
            _collider.Center = new Vector3(0, row.Collider[1] / 2, 0);
            _collider.IsTrigger = row.IsTrigger;
        }
        Transform.LocalScale = new Vector3(row.Scale);
        displayName = TextExtension.GetText(row.Name);
        SetPositionAndRotation(announced.position, Rotation.FromEuler(0, announced.radY * Rotation.Degrees));
        Owner.SetLayerRecursively((int)eObjectLayer.Prop);
        if (row.IsBossDoor) Owner.Tag = "BossDoor";
        Owner.SetActive(announced.enabled);
        // Reached only when table row and model were both found; each earlier return leaves Loaded
        // untouched.
        Loaded = true;
        return true;
    }

    /// <summary>Plays what the level's design asks for.</summary>
    public virtual void OnPlayAnim(eAnimTriggerType type) => _anim.Live()?.Play(type.ToString());

    /// <summary>Lets everybody see and hear what has come of it.</summary>
    protected void Show(Answer answer, bool isOwn)
    {
        if (answer.Effect.Length > 0 && Global.AssetBundleManager.LoadAssetByKey<SceneObject>(answer.Effect) is { } effect)
            Global.RecycleManager.GetInstance(effect, Transform.Position, Transform.WorldRotation, null, activate: true);
        if (answer.Sound.Length > 0) Global.SoundManager.Play(answer.Sound, Transform.Position, Quaternion.Identity, null, isOwn, !isOwn);
    }
}
